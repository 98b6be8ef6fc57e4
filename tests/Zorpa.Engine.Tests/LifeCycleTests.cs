/*
 * Tests when components are created, enabled, started, updated and destroyed, and what happens to
 * objects that change parents or scenes. Diary components write their calls into _diary, and Taken
 * hands out and empties what has gathered, so a test compares only what came since its last look.
 * Deeds and Finder act from within a callback, where half-finished trees and closing scenes would
 * show, and Broken fails on purpose. Much happens at once, but starts, updates and the removal of
 * the destroyed wait for Host.Step.
 */
using System.Numerics;

namespace Zorpa.Engine.Tests;

public sealed class LifeCycleTests : TestHost
{
    /// <summary>
    /// The assignment yields the very list that Diary.Open now holds, so the test reads what the
    /// components write.
    /// </summary>
    private readonly List<string> _diary = Diary.Open.Value = [];

    [Fact]
    public void A_tree_built_apart_comes_to_life_together()
    {
        var root = SceneObject.Detached("a");
        root.Add<Diary>();
        var child = SceneObject.Detached("b");
        child.Add<Diary>();
        child.SetParent(root);
        Assert.Empty(_diary);

        Host.Scenes.Active.Adopt(root);
        // The whole tree is created before anything in it is enabled, parents before children, so
        // OnEnabled may rely on created neighbours.
        Assert.Equal(["a created", "b created", "a enabled", "b enabled"], Taken());

        Host.Step();
        Assert.Equal(["a started", "b started", "a update", "b update", "a late", "b late"], Taken());
    }

    [Fact]
    public void What_is_made_inactive_is_created_when_first_activated()
    {
        // The initializer runs before the child is added, so the child has never been active in
        // the tree.
        var parent = new SceneObject("parent") { IsActive = false };
        new SceneObject("a", parent).Add<Diary>();
        Host.Step();
        Assert.Empty(_diary);

        parent.IsActive = true;
        Assert.Equal(["a created", "a enabled"], Taken());
        parent.IsActive = false;
        parent.IsActive = true;
        // The second activation enables again but does not create again.
        Assert.Equal(["a disabled", "a enabled"], Taken());
    }

    [Fact]
    public void What_its_parent_hides_when_created_waits_for_its_first_activation()
    {
        var parent = SceneObject.Detached("parent");
        var hiding = parent.Add<Deeds>();
        var child = SceneObject.Detached("a");
        child.Add<Diary>();
        child.SetParent(parent);
        // Set while the tree is still detached, because Adopt calls OnCreated. The parent's turn
        // comes first, so it can hide the child before the child is created.
        hiding.WhenCreated = () => child.IsActive = false;

        Host.Scenes.Active.Adopt(parent);
        Assert.Empty(_diary);
        child.IsActive = true;
        Assert.Equal(["a created", "a enabled"], Taken());
    }

    [Fact]
    public void The_destroyed_is_gone_at_once_and_leaves_the_tree_at_the_end_of_the_step()
    {
        var parent = new SceneObject("parent");
        var child = new SceneObject("a", parent);
        var diary = child.Add<Diary>();
        Host.Step();
        // Drops the entries of the first step, so that only the end of the object is compared.
        Taken();

        parent.Destroy();
        // Already destroyed along with its parent; the second call must not lead to a second
        // entry.
        child.Destroy();
        Assert.False(child.Exists());
        Assert.False(diary.Exists());
        Assert.Null(child.Get<Diary>());
        Assert.Single(parent.Children);
        // Touching the destroyed, here and in the next line, must do nothing and log nothing.
        diary.Destroy();
        child.IsActive = true;

        Host.Step();
        Assert.Equal(["a disabled", "a destroyed"], Taken());
        Assert.Null(Host.Scenes.FindNamed("parent", withInactive: true));
        Assert.Empty(Logged);
    }

    [Fact]
    public void What_is_made_when_something_is_destroyed_starts_before_anybody_sees_it()
    {
        var bubble = new SceneObject("bubble");
        // Runs when the step clears away the bubble, after the updates. The splash is still
        // started in that same step but gets no update yet.
        bubble.Add<Deeds>().WhenDestroyed = () => new SceneObject("splash").Add<Diary>();
        bubble.Destroy();
        Host.Step();
        Assert.Equal(["splash created", "splash enabled", "splash started"], Taken());
    }

    [Fact]
    public void The_destroyed_neither_takes_things_in_nor_comes_back()
    {
        var gone = new SceneObject("gone");
        var moved = new SceneObject("moved");
        gone.Destroy();
        moved.SetParent(gone);
        new SceneObject("a", gone).Add<Diary>();
        Host.Step();
        Assert.Empty(_diary);
        // The destroyed parent refused it, so it stayed in its scene and was not swept away with
        // the parent.
        Assert.Same(Host.Scenes.Active, moved.Scene);

        Host.Scenes.Keep(gone);
        Assert.Null(gone.Scene);
    }

    [Fact]
    public void An_error_ends_only_what_failed()
    {
        // Made first, so its error comes before the other object's update, which must run all the
        // same.
        new SceneObject("broken").Add<Broken>();
        new SceneObject("a").Add<Diary>();
        Host.Step();
        Assert.Contains("a update", _diary);
        Assert.Contains("broken (Broken)", Assert.Single(Logged));
    }

    [Fact]
    public void Searches_follow_the_tree_and_skip_the_inactive_unless_asked()
    {
        var root = new SceneObject("root");
        var first = new SceneObject("first", root) { IsActive = false };
        var second = new SceneObject("second", root);
        var hidden = first.Add<Diary>();
        var seen = second.Add<Diary>();

        Assert.Same(seen, root.Find<Diary>());
        Assert.Same(hidden, root.Find<Diary>(withInactive: true));
        Assert.Equal([hidden, seen], Host.Scenes.FindAll<Diary>(withInactive: true));
        // The search order is that of the siblings and not of creation, so moving the second to
        // the front turns the result round.
        second.SiblingIndex = 0;
        Assert.Equal([seen, hidden], Host.Scenes.FindAll<Diary>(withInactive: true));
        // A path also leads to an inactive object, without being asked.
        Assert.Same(first, root.At("./first"));
    }

    [Theory]
    [InlineData(true, 6, 3)]
    [InlineData(false, 14, 1)]
    public void A_new_parent_keeps_the_place_that_was_asked_for(bool keepWorld, float worldX, float worldScale)
    {
        var old = new SceneObject("old");
        old.Transform.LocalPosition = new Vector3(3, 0, 0);
        old.Transform.LocalScale = new Vector3(3);
        var moved = new SceneObject("moved", old);
        moved.Transform.LocalPosition = new Vector3(1, 0, 0);
        var target = new SceneObject("target");
        target.Transform.LocalPosition = new Vector3(13, 0, 0);
        // Turned only where the world place is kept, so that the new parent's angle has to be made
        // up for as well.
        target.Transform.LocalAngle = keepWorld ? 90 : 0;

        // Kept, the object stays at 3 + 3 * 1 = 6 with scale 3. Otherwise its local values count
        // under the new parent: 13 + 1 = 14 with scale 1.
        moved.SetParent(target, keepWorld);
        Assert.Equal(worldX, moved.Transform.Position.X, 4);
        Assert.Equal(worldScale, moved.Transform.WorldScale.X, 4);
    }

    [Fact]
    public void What_leaves_a_mirrored_parent_is_seen_as_before()
    {
        var friend = new SceneObject("friend");
        friend.Transform.LocalScale = new Vector3(-2, 2, 2);
        friend.Transform.LocalAngle = 20;
        var gift = new SceneObject("gift", friend);
        gift.Transform.LocalAngle = 30;
        // One point off the centre is enough to show a change of place, angle, scale or mirroring.
        var corner = gift.Transform.ToWorld(Vector3.UnitX);

        gift.SetParent(null);
        Assert.Equal(0, Vector3.Distance(corner, gift.Transform.ToWorld(Vector3.UnitX)), 4);
        gift.SetParent(friend);
        // Going back must give the old local angle and not an equivalent with another mirroring.
        Assert.Equal(30, gift.Transform.LocalAngle, 3);
    }

    [Fact]
    public void Kept_objects_outlive_a_replacing_scene()
    {
        var kept = new SceneObject("kept");
        var left = new SceneObject("left");
        Host.Scenes.Keep(kept);
        Host.Scenes.Enter("next", [SceneObject.Detached("new")]);
        Assert.True(kept.Exists());
        // Entering without adding destroys what was not kept at once, with no step needed.
        Assert.False(left.Exists());
        Assert.Equal("next", Host.Scenes.FindNamed("new")!.Scene!.Name);
    }

    [Fact]
    public void Nothing_that_is_made_while_a_scene_closes_outlives_it()
    {
        new SceneObject("old").Add<Deeds>().WhenDestroyed = () =>
        {
            // Both ways of making something are tried while the old scene closes: a loose object
            // and a whole added scene.
            new SceneObject("a").Add<Diary>();
            Host.Scenes.Enter("late", [SceneObject.Detached("b")], adding: true);
        };
        Host.Scenes.Enter("next", []);
        Host.Step();
        Assert.Empty(_diary);
        // The late scene is missing. The one for kept objects is listed though nothing was kept
        // here.
        Assert.Equal(["next", "Kept"], Host.Scenes.All.Select(scene => scene.Name));
    }

    [Fact]
    public void Objects_of_one_load_find_each_other_when_created()
    {
        var first = SceneObject.Detached("first");
        var finder = first.Add<Finder>();
        var second = SceneObject.Detached("second");
        var other = second.Add<Camera>();
        Host.Scenes.Enter("next", [first, second]);
        // Finder searches in OnCreated and comes first in the list, so the second object must
        // already be in the scene by then.
        Assert.Same(other, finder.Found);
    }

    private string[] Taken()
    {
        // Copied before the list is emptied, because the components go on writing into that same
        // list.
        string[] taken = [.. _diary];
        _diary.Clear();
        return taken;
    }

    private sealed class Finder : Component
    {
        public Camera? Found { get; private set; }

        protected override void OnCreated() => Found = Host.Scenes.Find<Camera>();
    }

    private sealed class Deeds : Component
    {
        public Action? WhenCreated { get; set; }
        public Action? WhenDestroyed { get; set; }

        protected override void OnCreated() => WhenCreated?.Invoke();
        protected override void OnDestroyed() => WhenDestroyed?.Invoke();
    }

    private sealed class Broken : Component
    {
        protected override void OnUpdate() => throw new InvalidOperationException("broken on purpose");
    }
}
