/*
 * Puts an actor that writes down its touch callbacks into the middle of the view and plays fingers
 * on it. The constructor opens the town, goes near, places the actor and keeps its screen
 * position, from which the tests press, move and release. What was heard is compared as one
 * string, so the order of the callbacks counts as much as their presence. Two tests also look at
 * the camera or at the static switch that turns all actors off.
 */
using System.Numerics;

namespace Zorpa.Tests;

/// <summary>What somebody in the town hears of the fingers on him.</summary>
public sealed class TownTouchTests : TownTest
{
    private readonly Somebody _somebody;
    private readonly Vector2 _there;

    public TownTouchTests()
    {
        Open();
        ComeNear();
        _somebody = new SceneObject("somebody").Add<Somebody>();
        _somebody.Transform.Position = Camera.Main!.Transform.Position with { Z = 0 };
        _somebody.Object.Add<TouchBox>();
        // The high order is there to put it in front of the town's own things, so that the finger
        // finds this actor first.
        _somebody.Object.Add<Shape>().Order = 9000;
        // Taken once, after the actor has its place. It is a point on the screen and does not
        // follow when the town is dragged.
        _there = Camera.Main.WorldToScreen(_somebody.Transform.Position);
    }

    [Theory]
    [InlineData(0.15f, "down up click")]
    [InlineData(0.5f, "down press up")]
    public void AQuickTouchClicksAndALongOneHolds(float seconds, string heard)
    {
        Host.Drag(_there, _there, seconds);
        Assert.Equal(heard, _somebody.Heard);
        // Pressed time begins after the first 0.2 seconds: a touch of 0.5 reports about 0.3, and
        // one of 0.15 stays at 0 because OnPress never came.
        Assert.Equal(Math.Max(0, seconds - 0.2f), _somebody.PressedTime, 0.02f);
    }

    [Fact]
    public void ASecondFingerEndsTheHolding()
    {
        Host.Touches.Press(1, _there);
        Host.Step(20);
        // The first finger is never released here. The "up" comes from the arrival of the second,
        // and no click follows it.
        Host.Touches.Press(2, _there + new Vector2(0, 300));
        Host.Step(20);
        Assert.Equal("down press up", _somebody.Heard);
    }

    /// <summary>The town is dragged by a finger that began on something in it, too, as soon as that is left.</summary>
    [Fact]
    public void AFingerThatSlipsOffDragsTheTown()
    {
        Host.Touches.Press(1, _there);
        Host.Step();
        // 40 up is still on the actor, so nothing but "down" is heard; 130 up is outside and lets
        // the town take over the finger.
        Move(_there + new Vector2(0, 40));
        var before = Camera.Main!.Transform.Position;
        Assert.Equal("down", _somebody.Heard);

        Move(_there + new Vector2(0, 130));
        // The point of the ground is read after the step that left the actor, when the drag has
        // begun. From there it has to stay under the finger: what was at 130 is at 200 after the
        // next move.
        var ground = Camera.Main.ScreenToWorld(_there + new Vector2(0, 130));
        Move(_there + new Vector2(0, 200));
        Assert.Equal(ground.Y, Camera.Main.ScreenToWorld(_there + new Vector2(0, 200)).Y, 0.001f);
        Assert.True(Camera.Main.Transform.Position.Y < before.Y);
        Host.Touches.Release(1);
        Host.Step();
        Assert.Equal("down exit up", _somebody.Heard);
    }

    /// <summary>Something takes the town's time while a finger is down. When it is over, nothing still believes in the finger.</summary>
    [Fact]
    public void AReleaseThatNobodyMayHearStillEndsTheTouch()
    {
        Host.Touches.Press(1, _there);
        Host.Step();
        MyTownActor.AllActorsEnabled = false;
        // The actor is deaf at this moment, so "up" is lost for good. Once actors are enabled
        // again it gets an "exit" instead, and 60 more steps without a "press" show that the
        // finger is forgotten.
        Host.Touches.Release(1);
        Host.Step();
        MyTownActor.AllActorsEnabled = true;
        Host.Step(60);
        Assert.Equal("down exit", _somebody.Heard);
    }

    [Fact]
    public void WhoIsNotToBeTouchedLetsFingersThrough()
    {
        _somebody.DisableTouch();
        Host.Tap(_there);
        Assert.Equal("", _somebody.Heard);
        _somebody.EnableTouch();
        Host.Tap(_there);
        Assert.Equal("down up click", _somebody.Heard);
    }

    private void Move(Vector2 screen)
    {
        Host.Touches.Move(1, screen);
        Host.Step();
    }

    private sealed class Somebody : MyTownActor
    {
        private readonly List<string> _heard = [];

        public string Heard => string.Join(' ', _heard);
        public float PressedTime { get; private set; }

        protected override void OnTouchDown() => _heard.Add("down");
        protected override void OnTouchUp() => _heard.Add("up");
        protected override void OnClick() => _heard.Add("click");
        protected override void OnExit() => _heard.Add("exit");

        protected override void OnPress(float pressedTime)
        {
            PressedTime = pressedTime;
            // OnPress comes again and again while the finger rests, so repeats are kept as one
            // word. Reading the last entry needs a list that is not empty, which holds because
            // "down" comes before any press.
            if (_heard[^1] != "press") _heard.Add("press");
        }
    }
}
