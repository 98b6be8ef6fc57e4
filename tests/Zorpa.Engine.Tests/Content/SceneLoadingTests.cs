/*
 * Checks how a scene is loaded from a template over several steps and takes the place of the old
 * one. Load returns a SceneLoading, whose Progress and IsDone change as the host is stepped; with
 * MayActivate off it stops short of the change. The tests also cover when pictures get decoded and
 * what becomes of a load that fails.
 */
using System.Numerics;
using SkiaSharp;

namespace Zorpa.Engine.Tests;

public sealed class SceneLoadingTests : ContentTests
{
    /// <summary>
    /// The same list is what Diary has open, so entries made by the Diary components in the loaded
    /// scene can be read here.
    /// </summary>
    private readonly List<string> _diary = Diary.Open.Value = [];

    /// <summary>
    /// Reading ends at a Progress of 0.9, and there the load stays as long as MayActivate is false:
    /// five more steps change nothing, the old object lives and no Diary has been created.
    /// </summary>
    [Fact]
    public void A_scene_is_read_waits_for_leave_and_comes_in_within_one_step()
    {
        Write("<template name='Garden'/>",
            "<template name='House'><Diary/><use template='Garden' name='garden'/></template>",
            """
            <template name="Town" bundle="scenes">
              <use template="ui/House" name="first"/>
              <use template="ui/House" name="second"/>
            </template>
            """);
        var old = new SceneObject("old");
        var loading = Host.Scenes.Load("Town");
        loading.MayActivate = false;
        Assert.Equal(0, loading.Progress);
        Assert.True(Host.StepUntil(() => loading.Progress >= 0.9f, limit: 10));
        Host.Step(5);
        Assert.Equal(0.9f, loading.Progress);
        Assert.True(old.Exists());
        Assert.Empty(_diary);

        loading.MayActivate = true;
        Host.Step();
        Assert.True(loading.IsDone);
        Assert.False(old.Exists());
        Assert.Equal(["first", "second"], Host.Scenes.Named("Town")!.Roots.Select(root => root.Name));
        // All objects pass through one stage before any enters the next, so a component can count
        // on its neighbours being created when it is enabled.
        Assert.Equal(
            ["first created", "second created", "first enabled", "second enabled", "first started", "second started"],
            _diary.Take(6));
    }

    /// <summary>
    /// The counter goes up when the atlas has to produce its image. With a window the picture is
    /// decoded before the load is done, so that showing the scene needn't wait; without one the
    /// count is still 0 at that point.
    /// </summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Pictures_are_ready_before_a_window_shows_the_scene_and_else_only_when_somebody_looks(bool hasWindow)
    {
        var decoded = 0;
        var atlas = new Atlas(() => SKImage.Create(new SKImageInfo(1, ++decoded)), scale: 1);
        var size = new Vector2(200);
        Host.Assets.Add("kit/dot", new Sprite { Name = "dot", Size = size, Atlas = atlas, Region = new(0, 0, 1, 1), Visible = new(default, size) });
        Write("<template name='Town' bundle='scenes'><object name='House'><Image sprite='dot'/></object></template>");
        if (hasWindow) Show();
        var loading = Host.Scenes.Load("Town");
        // The number of steps isn't what is tested here, so no limit is set.
        Assert.True(Host.StepUntil(() => loading.IsDone, limit: int.MaxValue));
        Assert.Equal(hasWindow ? 1 : 0, decoded);

        new SceneObject("Camera").Add<Camera>();
        Show();
        // Both cases end at 1: the first drawing decodes what wasn't ready, and what was ready is
        // not decoded again.
        Assert.Equal(1, decoded);
    }

    /// <summary>
    /// A wrong name fails at once in Load. A mistake inside the template shows only while loading,
    /// so it is logged with file and line, and the routine waiting for IsDone has ended within
    /// three steps.
    /// </summary>
    [Fact]
    public void What_can_t_be_loaded_is_an_error_and_no_endless_wait()
    {
        Write("<template name='Town' bundle='scenes'><object name='A'><Txet/></object></template>");
        Assert.Contains("did you mean \"town\"?", Assert.Throws<FileNotFoundException>(() => Host.Scenes.Load("Twon")).Message);

        var loading = Host.Scenes.Load("Town");
        var waiting = Host.Run(WaitFor(loading));
        Host.Step(3);
        Assert.False(waiting.IsRunning);
        Assert.Contains("Town.xml(1)", Logged[0]);
    }

    /// <summary>As a window does.</summary>
    private unsafe void Show()
    {
        using var target = new PixelTarget();
        // The array must stay pinned while Draw writes to it through the bare pointer.
        fixed (uint* pixels = new uint[100]) target.Draw(Host, (nint)pixels, 10, 10, 40);
    }

    private static System.Collections.IEnumerator WaitFor(SceneLoading loading)
    {
        yield return Wait.Until(() => loading.IsDone);
    }
}
