/*
 * Plays taps, short rests and long drags on one visitor in a town with a fountain and a bench. The
 * constructor places the visitor, centres the view and stores the screen point of its body; Press
 * puts finger 1 there and Drag moves it. The tests then compare the state of its MainFsm, its
 * place and size, and two static values, HomeCharacter.CurrentDragCharId and
 * Home.EnableGlobalAction. However a drag ends, these have to return to empty and true, and where
 * the visitor's landing is checked it has to be on walkable ground.
 */
using System.Numerics;

namespace Zorpa.Tests;

/// <summary>Fingers on a visitor in the real town.</summary>
public sealed class VisitorTouchTests : TownTest
{
    private readonly HomeCharacter _visitor;
    /// <summary>
    /// Where finger 1 is on the screen, or will be pressed. Drag keeps it up to date, so it can be
    /// turned into a world point later, after the camera has moved.
    /// </summary>
    private Vector2 _finger;

    public VisitorTouchTests()
    {
        Open(14, "meadow_fountain", "meadow_bench");
        _visitor = Place("gavri_basic");
        LookAt(_visitor);
        Home.Camera!.Move(new Vector3(0.01f, 0, 0), Home.Town!.AreaInteraction!.Bounds);
        Host.Step();
        // Measured last, because the screen point depends on the camera, which has just been moved
        // and given a step.
        _finger = Host.MainCamera!.WorldToScreen(_visitor.Object.Need<TouchShape>().Center);
    }

    private string State => _visitor.Object.Need<MainFsm>().CurrentState;

    private Vector2 Standing => _visitor.Transform.Position.AsVector2();

    /// <summary>
    /// Any of the maps will do, not only the one the visitor belongs to.
    /// </summary>
    private bool IsOnGround => Enum.GetValues<PolyMapType>().Any(type => PolyNav2D.Instance.GetPolyMap(type)!.PointIsValid(Standing));

    [Fact]
    public void It_answers_a_tap_with_words_that_can_be_touched_like_itself()
    {
        // The shape is kept to be read again, while its size is a copied value from before the
        // tap. The shape has to grow in height with the balloon and be exactly as before when that
        // is gone.
        var (shape, size) = (_visitor.Object.Need<TouchCapsule>(), _visitor.Object.Need<TouchCapsule>().Size);
        Host.Tap(_finger);
        Assert.Equal((FsmState.TOUCH_INTERACTION, true, true), (State, _visitor.IsActiveSpeechBalloon, shape.Size.Y > size.Y));
        Host.Step(200);
        Assert.Equal((false, size), (_visitor.IsActiveSpeechBalloon, shape.Size));
        Assert.Empty(Logged);
    }

    [Fact]
    public void Whoever_stands_before_a_bench_is_touched_from_head_to_toe()
    {
        var bench = HomeTownManager.GetActor("meadow_bench")!;
        _visitor.Transform.Position = bench.Transform.Position - new Vector3(0, 0.6f, 0);
        _visitor.DragToMovable();
        // Stopped so that it does not walk away from the bench before the tap.
        _visitor.ForceStopFSM();
        LookAt(bench);
        _visitor.ShowSpeech("Hey!", 0);
        Host.Step(2);
        var head = _visitor.Transform.ToWorld(new Vector3(0, 2, 0));
        // The point two units above the feet lies within the bench's touch shape too. Without this
        // overlap the tap below would not prove that the one in front wins.
        Assert.True(bench.Object.Need<TouchShape>().Contains(head));
        Assert.Equal(_visitor.Object, Host.Tap(Host.MainCamera!.WorldToScreen(head)));
    }

    [Fact]
    public void A_finger_that_rests_only_a_moment_leaves_all_as_it_was()
    {
        var (place, size) = (Standing, _visitor.Transform.LocalScale);
        Press(0.3f);
        // After 0.3 seconds the visitor is in the DRAG state and already larger, but not yet
        // carried. Letting go now returns it to idle without the words of a tap, and within 40
        // steps to its exact place and size.
        Assert.Equal((FsmState.DRAG, false, false), (State, _visitor.IsDragIng, Home.EnableGlobalAction));
        Assert.True(_visitor.Transform.LocalScale.X > size.X);
        Host.Touches.Release(1);
        Host.Step();
        Assert.Equal((FsmState.IDLE, true, false), (State, Home.EnableGlobalAction, _visitor.IsActiveSpeechBalloon));
        Host.Step(40);
        Assert.Equal((place, size), (Standing, _visitor.Transform.LocalScale));
    }

    /// <summary>However fast the finger goes, and on whatever it lets go.</summary>
    [Fact]
    public void It_hangs_from_the_finger_and_lands_beside_what_is_in_the_way()
    {
        var size = _visitor.Transform.LocalScale;
        Press(0.6f);
        Assert.Equal(("gavri_basic", false), (HomeCharacter.CurrentDragCharId, Home.EnableGlobalAction));
        var fountain = HomeTownManager.GetActor("meadow_fountain")!.Transform.Position;
        LookAt(HomeTownManager.GetActor("meadow_fountain")!);
        Drag(Host.MainCamera!.WorldToScreen(fountain));
        // Kept from before the release: landing beside the fountain must not move the camera.
        var view = Host.MainCamera.Transform.Position;
        Assert.True(_visitor.Object.Need<TouchShape>().Contains(fountain));
        // Proves that the visitor hangs over ground where it cannot stand, so that the landing
        // checked after the release has something to correct.
        Assert.False(IsOnGround);

        Host.Touches.Release(1);
        Host.Step();
        Assert.Equal(("", true, true), (HomeCharacter.CurrentDragCharId, Home.EnableGlobalAction, IsOnGround));
        // The place is right one step after the release, but the size needs time to come back.
        Host.Step(60);
        Assert.Equal((size, view), (_visitor.Transform.LocalScale, Host.MainCamera.Transform.Position));
        Assert.Empty(Logged);
    }

    /// <summary>
    /// Each case ends the drag in another way than a normal release. In "town shut" the finger does
    /// go up, but while actors are disabled, and "given back" hands the visitor itself back to the
    /// CharacterManager during the drag.
    /// </summary>
    [Theory]
    [InlineData("second finger")]
    [InlineData("paused")]
    [InlineData("hidden")]
    [InlineData("town shut")]
    [InlineData("given back")]
    public void Nothing_that_interrupts_a_finger_loses_whom_it_carries(string what)
    {
        Press(0.6f);
        LookAt(HomeTownManager.GetActor("meadow_fountain")!);
        Drag(Host.Display.Size / 2);
        Assert.False(IsOnGround);
        switch (what)
        {
            case "second finger": Host.Touches.Press(2, _finger + new Vector2(0, 300)); break;
            case "paused": Host.Pause(); Host.Resume(); break;
            case "hidden": _visitor.Object.IsActive = false; break;
            case "town shut": MyTownActor.AllActorsEnabled = false; Host.Touches.Release(1); break;
            case "given back": CharacterManager.CollectCharacter(_visitor.Object.Need<CharacterBody>()); break;
        }
        Host.Step(2);
        Assert.Equal(("", true, true), (HomeCharacter.CurrentDragCharId, Home.EnableGlobalAction, IsOnGround));
        Assert.Empty(Logged);
    }

    [Fact]
    public void A_scene_can_end_while_somebody_hangs_from_a_finger()
    {
        Press(0.6f);
        // Finger 1 is still down as the scene is replaced. The static values outlive the scene, so
        // the end of the carried visitor has to reset them.
        ComeHome(14, 0);
        Host.Step(2);
        Assert.Equal(("", true), (HomeCharacter.CurrentDragCharId, Home.EnableGlobalAction));
        Assert.Empty(Logged);
    }

    [Fact]
    public void At_the_edge_of_the_screen_the_town_comes_along()
    {
        Press(0.6f);
        var view = Host.MainCamera!.Transform.Position;
        Drag(Host.Display.Size / 2);
        Host.Step(20);
        // In the middle of the screen the camera rests; at 95 percent of the width it moves
        // towards that side, by 0.5 to 4 units in the 40 steps.
        Assert.Equal(view, Host.MainCamera.Transform.Position);
        Drag(Host.Display.Size * new Vector2(0.95f, 0.5f));
        Host.Step(20);
        Assert.InRange(Host.MainCamera.Transform.Position.X - view.X, 0.5f, 4);
        // The finger stays where it is on the screen, but its world point travels with the camera,
        // and the visitor has to keep up with it.
        Assert.True(_visitor.Object.Need<TouchShape>().Contains(Host.MainCamera.ScreenToWorld(_finger)));
    }

    [Fact]
    public void While_something_takes_the_whole_towns_time_nobody_is_lifted()
    {
        Home.EnableGlobalAction = false;
        Press(0.6f);
        Assert.Equal((FsmState.IDLE, false), (State, _visitor.IsDragIng));
        Host.Touches.Release(1);
        Host.Step();
        // Something else had switched the actions off. The release of a finger that lifted nobody
        // must not switch them on again.
        Assert.False(Home.EnableGlobalAction);
    }

    /// <summary>
    /// Leaves the finger down, so that a test can go on with Drag or a release. Seconds become
    /// whole steps, and a fraction is cut off.
    /// </summary>
    private void Press(float seconds)
    {
        Host.Touches.Press(1, _finger);
        Host.Step((int)(seconds * Clock.StepsPerSecond));
    }

    /// <summary>
    /// The finger jumps there in a single move, and 20 steps let the visitor catch up.
    /// </summary>
    private void Drag(Vector2 screen)
    {
        Host.Touches.Move(1, _finger = screen);
        Host.Step(20);
    }
}
