/*
 * Tests how a ScrollView answers fingers, the wheel, code and lists nested in it, by feeding
 * touches to a test host and stepping it. Press, Move and Release end with a step because the list
 * reacts in steps, while Fling leaves the whole gesture to Host.Drag. Position.Y runs from 1 at
 * the top to 0 at the end, whereas Gone runs from 0 to 1400, so the two move in opposite
 * directions. Scrolled fills _told and the rows' buttons raise _clicks, which shows whether a
 * touch was taken as a drag or as a click.
 */
using System.Numerics;

namespace Zorpa.Engine.Tests;

/// <summary>A list of twenty rows, each 100 high, of which six are seen at once: 1400 is the way to its end.</summary>
public sealed class ScrollTests : InterfaceTestHost
{
    private readonly ScrollView _list;
    private readonly List<float> _told = [];
    private int _clicks;

    public ScrollTests()
    {
        _list = NewList("list", new Vector2(400, 600), Canvas.Object);
        for (var i = 0; i < 20; i++)
            NewArea($"row {i}", new Vector2(400, 100), _list.Content.Object).Object.Add<Button>().Clicked += () => _clicks++;
        // The rows are laid out before Scrolled gets its listener, so that the first placing
        // cannot leave entries in _told.
        Host.Step(2);
        _list.Scrolled += () => _told.Add(_list.Position.Y);
    }

    /// <summary>How far the top has gone up.</summary>
    private float Gone => _list.Content.AnchoredPosition.Y;

    [Fact]
    public void A_finger_moves_it_without_a_jump_and_clicks_nothing()
    {
        Press(500);
        Move(510);
        Assert.Equal(0, Gone);
        // The drag counts from 520, where it begins, so the last move to 620 gives 100 and not the
        // 120 since the press.
        for (var y = 520; y <= 620; y += 10) Move(y);
        Assert.Equal(100, Gone, 0.1f);
        Assert.True(_list.IsDragged);
        Release();
        Assert.Equal(0, _clicks);
        // Position.Y falls while the top goes up, so the reports have to be in descending order as
        // they came.
        Assert.Equal(_told.Order().Reverse(), _told);
    }

    [Fact]
    public void It_rolls_on_in_real_time_and_who_taps_it_then_only_stops_it()
    {
        // At scale 0 the game's time stands still, so the list can only roll on by real time.
        Host.Clock.Scale = 0;
        Fling(from: 400, to: 600);
        var atRelease = Gone;
        Host.Step(20);
        Assert.InRange(Gone, atRelease + 100, 1400);

        // This touch catches the rolling list, and letting go must not click the row beneath. The
        // tap further down finds the list at rest and does click.
        Press(500);
        Host.Step();
        var caught = Gone;
        Release();
        Host.Step(20);
        Assert.Equal(caught, Gone, 0.1f);
        Assert.Equal(0, _clicks);
        Host.Tap(new Vector2(320, 500));
        Assert.Equal(1, _clicks);
    }

    [Fact]
    public void A_finger_that_rests_before_it_lifts_leaves_the_list_there()
    {
        Press(400);
        for (var y = 420; y <= 600; y += 20) Move(y);
        // Twenty steps without movement take away the finger's speed, so lifting it is no fling.
        Host.Step(20);
        var rested = Gone;
        Release();
        Host.Step(30);
        Assert.Equal(rested, Gone, 1f);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Beyond_its_ends_it_gives_way_and_returns_or_stays_clamped(bool isElastic)
    {
        _list.IsElastic = isElastic;
        Press(600);
        for (var y = 580; y >= 200; y -= 20) Move(y);
        // Between 580 and 200 the finger goes 380 the wrong way. An elastic list follows by more
        // than 100 but less than all of it; a clamped one stays out of this range, which makes the
        // comparison false as expected.
        Assert.Equal(isElastic, Gone is < -100 and > -380);
        Release();
        Host.Step(60);
        Assert.Equal(0, Gone, 0.1f);

        var furthest = 0f;
        for (var i = 0; i < 4; i++)
        {
            Fling(from: 300, to: 800);
            // The condition also notes the furthest place on the way, because an overshoot has
            // already sprung back when the speed is zero.
            Assert.True(Host.StepUntil(() =>
            {
                furthest = Math.Max(furthest, Gone);
                return _list.Speed == default;
            }, limit: 300));
        }
        Assert.Equal(1400, Gone, 0.1f);
        Assert.Equal(isElastic, furthest > 1410);
    }

    [Fact]
    public void Who_turns_its_pages_hears_of_the_finger_and_alone_moves_them_afterwards()
    {
        var heard = new List<string>();
        _list.RollsOn = false;
        _list.DragBegan += () => heard.Add("begins");
        _list.Dragged += way => heard.Add($"{way.Y:0}");
        _list.DragEnded += () => heard.Add("ends");
        Press(400);
        // The move to 430 only begins the drag. Then 460 is told as 30, the second 460 is no
        // movement and stays unheard, and 500 is told as 40.
        foreach (var y in new[] { 430, 460, 460, 500 }) Move(y);
        Release();
        Host.Step();
        Assert.Equal(["begins", "30", "40", "ends"], heard);

        var left = Gone;
        Host.Step(20);
        Host.Tap(new Vector2(320, 500));
        Assert.Equal((left, 1), (Gone, _clicks));
    }

    [Fact]
    public void Code_that_moves_it_is_noticed_like_a_finger()
    {
        _list.Position = new Vector2(0, 0.5f);
        Assert.Equal(700, Gone, 0.1f);
        // Both changes come before the next step, so they are told once, with the last place: 1 -
        // 350 / 1400 = 0.75.
        _list.Content.AnchoredPosition = new Vector2(0, 350);
        Host.Step(3);
        Assert.Equal([0.75f], _told);

        // The row is in time for the layout that the new position needs.
        NewArea("last", new Vector2(400, 500), _list.Content.Object);
        // The rows are now 2500 high, which leaves 2500 - 600 = 1900 to scroll.
        _list.Position = default;
        Assert.Equal(1900, Gone, 0.1f);
    }

    [Fact]
    public void A_list_can_be_scrolled_before_it_is_seen()
    {
        _list.Object.IsActive = false;
        NewArea("last", new Vector2(400, 500), _list.Content.Object);
        _list.Position = default;
        _list.Object.IsActive = true;
        Host.Step(3);
        Assert.Equal(1900, Gone, 0.1f);
    }

    [Fact]
    public void A_row_behind_the_edge_of_the_window_is_out_of_reach()
    {
        _list.Object.Add<Mask>();
        _list.Position = new Vector2(0, 0.5f);
        // Halfway down, rows reach far past both edges of the window. 900 lies above its upper
        // edge, where the mask must keep the touch away, and 850 lies just inside.
        Host.Tap(new Vector2(320, 900));
        Assert.Equal(0, _clicks);
        Host.Tap(new Vector2(320, 850));
        Assert.Equal(1, _clicks);
    }

    [Fact]
    public void The_wheel_scrolls_up_and_down()
    {
        Host.Touches.Pinch(Host.Display.Size / 2, -2);
        Host.Step(40);
        Assert.Equal(240, Gone, 1f);
        // Two notches gave 240, so nine would go back by 1080; the list stops at its top instead.
        Host.Touches.Pinch(Host.Display.Size / 2, 9);
        Host.Step(40);
        Assert.Equal(0, Gone, 0.1f);
    }

    [Fact]
    public void A_row_that_scrolls_sideways_leaves_up_and_down_to_the_list_around_it()
    {
        var row = NewList("pictures", new Vector2(400, 100), _list.Content.Object);
        (row.Horizontal, row.Vertical) = (true, false);
        row.Object.SiblingIndex = 0;
        // The content spans the 400 of its window plus 1000, so the way sideways is 1000 and a
        // drag of 100 changes Position.X by 0.1 at most.
        row.Content.SizeDelta = new Vector2(1000, 0);
        Host.Step();

        Host.Drag(new Vector2(320, 800), new Vector2(320, 900), seconds: 0.5f);
        Assert.Equal((0, true), (row.Position.X, Gone > 80));
        _list.Position = Vector2.One;
        Host.Drag(new Vector2(320, 800), new Vector2(220, 800), seconds: 0.5f);
        Assert.Equal((true, 0), (row.Position.X > 0.05f, Gone));
    }

    [Fact]
    public void The_bar_shows_what_is_seen_and_hides_when_that_is_all()
    {
        var track = NewArea("bar", new Vector2(20, 200), _list.Object);
        var knob = NewArea("knob", default, track.Object);
        (knob.AnchorMin, knob.AnchorMax) = (Vector2.Zero, Vector2.One);
        _list.VerticalBar = track.Object.Add<ScrollBar>();
        _list.VerticalBar.Knob = knob;
        _list.Position = new Vector2(0, 0.5f);
        Host.Step();
        // 600 of 2000 are seen, so the knob takes 0.3 of the 200 long track, which is 60. Half of
        // the remaining 140 puts it at 70.
        Assert.Equal("0,70 20x60", PlaceOf(knob));

        // The track hangs on the list and not on its content, so hiding the rows does not hide it;
        // only the bar itself can.
        foreach (var row in _list.Content.Object.Children) row.IsActive = false;
        Host.Step(2);
        Assert.False(track.Object.IsActive);
        foreach (var row in _list.Content.Object.Children) row.IsActive = true;
        _list.Position = Vector2.One;
        Host.Step();
        Assert.Equal("0,0 20x60", PlaceOf(knob));
    }

    [Fact]
    public void An_interface_that_stands_still_costs_no_memory()
    {
        // What is allocated once in the first steps must not count. The counter covers this thread
        // alone.
        Host.Step(10);
        var before = GC.GetAllocatedBytesForCurrentThread();
        Host.Step(100);
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }

    private ScrollView NewList(string name, Vector2 size, SceneObject parent)
    {
        var window = NewArea(name, size, parent).Object;
        var content = NewArea("content", default, window);
        (content.AnchorMin, content.AnchorMax, content.Pivot) = (new Vector2(0, 1), Vector2.One, new Vector2(0, 1));
        content.Object.Add<VerticalLayout>();
        content.Object.Add<FitContent>().Height = true;
        var view = window.Add<ScrollView>();
        view.Content = content;
        return view;
    }

    private void Fling(float from, float to) => Host.Drag(new Vector2(320, from), new Vector2(320, to), seconds: 0.1f);

    private void Press(float y)
    {
        Host.Touches.Press(1, new Vector2(320, y));
        Host.Step();
    }

    private void Move(float y)
    {
        Host.Touches.Move(1, new Vector2(320, y));
        Host.Step();
    }

    private void Release()
    {
        Host.Touches.Release(1);
        Host.Step();
    }
}
