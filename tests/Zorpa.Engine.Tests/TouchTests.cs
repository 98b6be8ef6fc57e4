/*
 * Checks how presses, moves and releases turn into notices to the objects under a finger, along
 * with the back key and pinching. Input given to Host.Touches waits until Host.Step deals with it.
 * Small listener components then write what they are told into the one list _heard, which Heard
 * reads and empties, so each assertion covers only what happened since the last reading. Tap and
 * Drag on the host play a whole touch, steps included.
 */
using System.Numerics;

namespace Zorpa.Engine.Tests;

/// <summary>On this screen a hundred pixels are one unit, and the middle is (320, 568).</summary>
public sealed class TouchTests : TestHost
{
    private const int Thumb = 1;
    private const int Index = 2;
    private static readonly Vector2 Middle = new(320, 568);

    private readonly List<string> _heard = [];

    public TouchTests() => new SceneObject("camera").Add<Camera>();

    [Fact]
    public void The_quickest_taps_are_a_press_and_in_the_next_step_a_release()
    {
        Ball("a");
        for (var i = 0; i < 2; i++)
        {
            // Both taps are complete before the first step runs, so the host has to spread them
            // out. Step one takes the first press, step two its release and the second press, step
            // three the last release. Otherwise a press and its release would fall together and
            // Held would never show the finger.
            Host.Touches.Press(Thumb, Middle);
            Host.Touches.Release(Thumb);
        }
        Host.Step();
        Assert.Equal(["a pressed"], Heard());
        Assert.Single(Host.Touches.Held);
        Host.Step();
        Assert.Equal(["a dragged", "a released inside", "a pressed"], Heard());
        Host.Step();
        Assert.Equal(["a dragged", "a released inside"], Heard());
        Assert.Empty(Host.Touches.Held);
    }

    [Fact]
    public void A_finger_belongs_to_what_it_pressed_wherever_it_goes()
    {
        Ball("a");
        // Two units to the right are 200 pixels, exactly where the drag ends. The second ball
        // still hears nothing.
        Ball("b", x: 2);
        Host.Drag(Middle, Middle + new Vector2(200, 0), seconds: 2f / 60);
        Assert.Equal(["a pressed", "a left", "a dragged", "a dragged", "a dragged", "a released outside"], Heard());

        Host.Touches.Press(Thumb, Middle);
        Host.Step();
        Host.Touches.Move(Thumb, default);
        Host.Step();
        Host.Touches.Move(Thumb, Middle);
        // The return and the release fall into one step, yet the finger is first told to enter, so
        // the release counts as inside.
        Host.Touches.Release(Thumb);
        Host.Step();
        Assert.Equal(["a pressed", "a left", "a dragged", "a entered", "a dragged", "a released inside"], Heard());
    }

    [Fact]
    public void Who_taps_twice_means_one_thing_also_when_the_first_tap_closes_it()
    {
        var behind = Ball("behind");
        // One unit deeper, so the message covers it until it is closed.
        behind.Transform.LocalPosition = new Vector3(0, 0, 1);
        var message = Ball("message");
        Host.Tap(Middle);
        message.IsActive = false;
        Heard();
        Host.Step(5);
        // Five steps later at the same spot, this tap still belongs to the first one and meets
        // nothing, instead of hitting what the message had hidden.
        Assert.Null(Host.Tap(Middle));
        // 40 pixels aside it is no longer the same double tap, though the ball behind still
        // reaches that far.
        Assert.Equal(behind, Host.Tap(Middle + new Vector2(40, 0)));
        // After this wait the same spot counts as a new tap.
        Host.Step(20);
        Assert.Equal(behind, Host.Tap(Middle));
    }

    [Fact]
    public void Several_fingers_are_told_apart()
    {
        Ball("a");
        Ball("b", x: 2);
        Host.Touches.Press(Thumb, Middle);
        Host.Touches.Press(Index, Middle + new Vector2(200, 0));
        Host.Step();
        Host.Touches.Release(Thumb);
        Host.Step();
        // The second finger rests, but a held finger is told as dragged in each step.
        Assert.Equal(["a pressed", "b pressed", "a dragged", "a released inside", "b dragged"], Heard());
    }

    [Fact]
    public void A_notice_rises_to_the_nearest_that_wants_it_until_another_takes_the_finger_over()
    {
        var list = new SceneObject("list");
        Listen<Scroller>(list);
        var row = new SceneObject("row", list);
        Listen<Clicker>(row);
        var label = new SceneObject("label", row);
        // The label takes the finger but listens to nothing, so each kind of notice climbs on its
        // own: releases stop at the row, drags go on to the list.
        label.Add<TouchCircle>();

        // 20 pixels stay below the scroller's limit of 30, so the row keeps its click.
        Assert.Same(row, Host.Drag(Middle, Middle + new Vector2(0, 20), seconds: 1f / 60));
        Assert.Equal(["list dragged", "list dragged", "row released inside"], Heard());
        // 40 pixels pass the limit. The list takes the finger over, the row hears that it was
        // left, and the release no longer reaches it.
        Host.Drag(Middle, Middle + new Vector2(0, 40), seconds: 1f / 60);
        Assert.Equal(["list dragged", "row left", "list dragged"], Heard());
    }

    [Theory]
    [InlineData("destroyed")]
    [InlineData("switched off")]
    [InlineData("locked")]
    public void What_is_gone_in_the_middle_of_a_touch_is_not_clicked_and_those_above_go_on(string how)
    {
        var list = new SceneObject("list");
        Listen<Scroller>(list);
        var row = Ball("row", list);
        Host.Touches.Press(Thumb, Middle);
        Host.Step();
        Heard();

        if (how == "destroyed") row.Destroy();
        if (how == "switched off") row.IsActive = false;
        if (how == "locked") row.Add<Group>().IsInteractive = false;
        Host.Step();
        // Coming back before the release must not revive the click of the row that was switched
        // off.
        row.IsActive = true;
        Host.Touches.Release(Thumb);
        Host.Step();
        // The list is read without emptying it, so both steps since the last Heard are covered.
        Assert.DoesNotContain("row released inside", _heard);
        Assert.Empty(Logged);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Leaving_the_app_ends_touches_without_a_click(bool isPaused)
    {
        Ball("a");
        Host.Touches.Press(Thumb, Middle);
        Host.Touches.HoldBack(true);
        Host.Step();
        if (isPaused) Host.Pause();
        else Host.ChangeFocus(false);
        // The touch ends at once, without waiting for another step.
        Assert.Equal(["a pressed", "a left for good"], Heard());
        // The late release finds no touch any more and must stay silent.
        Host.Touches.Release(Thumb);
        Host.Step();
        Assert.Empty(_heard);
        // The back key was never let go; leaving the app has to do that.
        Assert.False(Host.Touches.IsBackDown);

        // The host must take new touches normally afterwards.
        Assert.NotNull(Host.Tap(Middle));
        Assert.Contains("a released inside", _heard);
    }

    [Fact]
    public void A_finger_that_the_system_takes_away_clicks_nothing()
    {
        Ball("a");
        Host.Touches.Press(Thumb, Middle);
        // The press is still told although the cancel came before any step, so a listener gets a
        // beginning for the end it hears.
        Host.Touches.Cancel(Thumb);
        Host.Step(3);
        Assert.Equal(["a pressed", "a left for good"], Heard());
    }

    [Fact]
    public void An_error_in_one_listener_is_told_and_stops_no_other()
    {
        var ball = new SceneObject("ball");
        // Added ahead of the clicker, so that its exception comes first if listeners are called in
        // the order they were added.
        ball.Add<Broken>();
        Listen<Clicker>(ball);
        ball.Add<TouchCircle>();
        Host.Tap(ball);
        Assert.Equal(["ball released inside"], Heard());
        Assert.Contains("broken on purpose", Assert.Single(Logged));
    }

    [Fact]
    public void The_back_key_is_pressed_for_one_step_and_down_while_held()
    {
        var states = new List<(bool, bool)>();
        Host.Touches.HoldBack(true);
        // Pressed and let go before any step, the key must still show as pressed and down for one
        // step.
        Host.Touches.HoldBack(false);
        for (var i = 0; i < 2; i++) Look();
        Host.Touches.HoldBack(true);
        for (var i = 0; i < 2; i++) Look();
        // Holding a key that is already held is not a second press.
        Host.Touches.HoldBack(true);
        Look();
        Assert.Equal([(true, true), (false, false), (true, true), (false, true), (false, true)], states);

        void Look()
        {
            Host.Step();
            states.Add((Host.Touches.WasBackPressed, Host.Touches.IsBackDown));
        }
    }

    [Fact]
    public void Wheel_and_fingers_pinch_what_lies_below_or_else_the_host()
    {
        var unwanted = new List<(Vector2, float)>();
        Host.Touches.Pinched += (at, amount) => unwanted.Add((at, amount));
        var town = new SceneObject("town");
        Listen<Zoomer>(town);
        Ball("house", town);

        // Two turns at one place before a step are added up and told once. The house does not
        // listen for them, so the notice rises to the town.
        Host.Touches.Pinch(Middle, -1);
        Host.Touches.Pinch(Middle, -1);
        Host.Step();
        Assert.Equal(["town pinched by -2"], Heard());
        // Nothing lies in this corner, so the host's own event is raised, and only once in two
        // steps.
        Host.Touches.Pinch(default, 1);
        Host.Step(2);
        Assert.Equal((default, 1), Assert.Single(unwanted));

        Host.Touches.Press(Thumb, Middle - new Vector2(100, 0));
        Host.Touches.Press(Index, Middle + new Vector2(100, 0));
        Host.Step();
        // The fingers move from 200 to 242 pixels apart, a ratio of 1.21, which must be told as 2
        // after rounding. The second step brings no further notice, because the distance stays the
        // same.
        Host.Touches.Move(Index, Middle + new Vector2(142, 0));
        Host.Step(2);
        Assert.Equal(["town pinched by 2"], Heard());
    }

    [Fact]
    public void A_resting_finger_over_hundreds_of_things_costs_no_memory()
    {
        // A grid of 20 by 20 circles, 0.4 apart and 0.45 in radius, so neighbours overlap and both
        // drags and overlaps have listeners.
        for (var i = 0; i < 400; i++)
        {
            var thing = new SceneObject("thing");
            thing.Transform.LocalPosition = new Vector3(i % 20 * 0.4f - 4, i / 20 * 0.4f - 4, 0);
            thing.Add<TouchCircle>().Radius = 0.45f;
            thing.Add<Silent>();
        }
        Host.Touches.Press(Thumb, Middle);
        // The first steps may allocate for lists that grow and overlaps that begin; only the steps
        // after them are measured.
        Host.Step(20);
        var before = GC.GetAllocatedBytesForCurrentThread();
        Host.Step(20);
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }

    private SceneObject Ball(string name, SceneObject? parent = null, float x = 0)
    {
        var ball = new SceneObject(name, parent);
        ball.Transform.LocalPosition = new Vector3(x, 0, 0);
        ball.Add<TouchCircle>();
        Listen<Listener>(ball);
        return ball;
    }

    /// <summary>
    /// Replaces the ear's own list with the shared one, which puts the notices of all objects into
    /// a single order.
    /// </summary>
    private void Listen<T>(SceneObject thing) where T : Ear, new() => thing.Add<T>().Heard = _heard;

    private string[] Heard()
    {
        // A copy is needed, because the shared list is emptied before the caller looks at it.
        string[] heard = [.. _heard];
        _heard.Clear();
        return heard;
    }

    private abstract class Ear : Component
    {
        public List<string> Heard { get; set; } = [];

        protected void Note(string notice) => Heard.Add($"{Object.Name} {notice}");
    }

    private sealed class Listener : Ear, IPressed, IDragged, IReleased, IEntered
    {
        public void OnPressed(Touch touch) => Note("pressed");
        public void OnDragged(Touch touch) => Note("dragged");
        public void OnReleased(Touch touch) => Note(touch.IsInside ? "released inside" : "released outside");
        /// <summary>
        /// A finger that merely slid off still has this object as its target. Once the touch has
        /// been ended or taken over, the target is another or none.
        /// </summary>
        public void OnLeft(Touch touch) => Note(touch.Target == Object ? "left" : "left for good");
        public void OnEntered(Touch touch) => Note("entered");
    }

    private sealed class Clicker : Ear, IReleased, ILeft
    {
        public void OnReleased(Touch touch) => Note(touch.IsInside ? "released inside" : "released outside");
        public void OnLeft(Touch touch) => Note("left");
    }

    private sealed class Scroller : Ear, IDragged
    {
        public void OnDragged(Touch touch)
        {
            Note("dragged");
            // The distance is measured from where the finger was pressed, so slow drags add up
            // until they pass 30 pixels.
            if (Vector2.Distance(touch.Screen, touch.PressedAt) > 30) touch.TakeOver(Object);
        }
    }

    private sealed class Zoomer : Ear, IPinched
    {
        public void OnPinched(Vector2 screen, float amount) => Note($"pinched by {amount:0}");
    }

    private sealed class Silent : Component, IDragged, IOverlapped
    {
        /// <summary>
        /// Empty on purpose: writing a note would allocate and spoil the measurement.
        /// </summary>
        public void OnDragged(Touch touch) { }
        public void OnOverlapped(TouchShape other) { }
    }

    private sealed class Broken : Component, IReleased
    {
        public void OnReleased(Touch touch) => throw new InvalidOperationException("broken on purpose");
    }
}
