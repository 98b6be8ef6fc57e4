/*
 * Checks the life of two kinds of single instance: Singleton, which survives a change of scene,
 * and SingletonSceneObject, which belongs to its scene. Reading Instance finds or makes the
 * object, while HasInstance only asks. Both answer for the current host.
 */
namespace Zorpa.Tests;

public sealed class SingletonTests : GameTest
{
    [Fact]
    public void A_manager_outlives_scenes_and_every_host_has_its_own()
    {
        Assert.False(Manager.HasInstance());
        var manager = Manager.Instance;
        Host.Scenes.Enter("Next", []);
        Assert.Same(manager, Manager.Instance);
        Assert.Equal($"_{typeof(Manager)}", manager.Object.Name);

        // The inner host lives for this one statement, and Manager.Instance follows it meanwhile.
        // Once it is disposed and the outer host has stepped, the first manager is found again.
        using (new Host(new HostSettings())) Assert.NotSame(manager, Manager.Instance);
        Host.Step();
        Assert.Same(manager, Manager.Instance);
    }

    [Fact]
    public void A_destroyed_manager_never_returns()
    {
        Manager.Instance.Object.DestroyNow();
        // After destruction Instance gives null instead of making a replacement, and logs that
        // once.
        Assert.Null(Manager.Instance);
        Assert.Empty(Host.Scenes.FindAll<Manager>());
        Assert.Contains("already destroyed", Assert.Single(Logged));
    }

    [Fact]
    public void A_surplus_manager_is_reported_and_the_first_one_stays()
    {
        var first = new SceneObject("first").Add<Manager>();
        var second = new SceneObject("second").Add<Manager>();
        Assert.Same(first, Manager.Instance);
        Assert.Contains("never be more than 1 singleton", Assert.Single(Logged));

        Assert.True(second.IsSurplus());
        Host.Step();
        Assert.Same(first, Manager.Instance);
    }

    [Fact]
    public void A_root_goes_with_its_scene_and_the_next_scene_brings_or_makes_another()
    {
        var made = Root.Instance;
        Assert.Equal("_Root", made.Object.Name);
        var placed = SceneObject.Detached("placed");
        placed.Add<Root>();
        Host.Scenes.Enter("Next", [placed]);
        // Entering the scene doesn't look for its Root; the first read of Instance does, and
        // prefers the placed one to making another.
        Assert.False(Root.HasInstance());
        Assert.Equal(placed, Root.Instance.Object);

        Host.Quit();
        Assert.Null(Root.Instance);
    }

    /// <summary>As the preview of a skill does above a stage.</summary>
    [Fact]
    public void Of_two_scenes_side_by_side_the_active_root_counts_after_a_reset()
    {
        var stage = Root.Instance;
        var preview = SceneObject.Detached("preview");
        preview.Add<Root>();
        Host.Scenes.Enter("Preview", [preview], adding: true);
        // The added scene has a Root as well, but the instance already known stays until it is
        // reset.
        Assert.Same(stage, Root.Instance);

        stage.Object.IsActive = false;
        Root.ResetInstance();
        Assert.Equal(preview, Root.Instance.Object);

        preview.IsActive = false;
        stage.Object.IsActive = true;
        // Unloading only forgets the instance, and the reset afterwards lets the active stage be
        // found again.
        Root.UnloadInstance();
        Assert.False(Root.HasInstance());
        Root.ResetInstance();
        Assert.Same(stage, Root.Instance);
    }

    private sealed class Manager : Singleton<Manager>
    {
        public bool IsSurplus() => _IsExistInstanceDuringCreation();
    }

    private sealed class Root : SingletonSceneObject<Root>;
}
