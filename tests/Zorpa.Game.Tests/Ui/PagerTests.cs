/*
 * Drives two kinds of sideways scrolling with a simulated finger and checks where the rows come to
 * rest. The constructor registers the templates and makes the canvas, Open puts one template on it
 * and keeps it in _pager, Pull drags across the middle of the display, and Place reads how far the
 * rows have moved. Open must therefore run before Pull or Place. Time passes only through
 * Host.Step, so each test has to step long enough for a glide to end.
 */
using System.Numerics;

namespace Zorpa.Tests;

/// <summary>Rows that come to rest page by page, in a window 400 wide.</summary>
public sealed class PagerTests : ResourceTest
{
    private readonly Canvas _canvas;
    private SceneObject _pager = null!;

    public PagerTests()
    {
        BuiltIn("ui",
            ("page", "<template name='page' rect='center 0,0 400,100'><SectionRow/><Shape fill='#FFFFFF'/></template>"),
            ("snap", """
                <template name='snap' rect='center 0,0 400,100'>
                  <ScrollView content='Pages' horizontal='true' vertical='false'/>
                  <HorizontalScrollSnap row='ui/page' snapThresholdRate='0.3'/>
                  <object name='Pages' rect='stretchy/left 0 0 100 pivot left'/>
                </template>
                """),
            ("focus", """
                <template name='focus' rect='center 0,0 400,100'>
                  <ScrollView content='Pages' horizontal='true' vertical='false'/>
                  <FocusItemHorizontalScroll velocity='1200'/>
                  <object name='Pages' rect='stretchy/left 0 0 100 pivot left'>
                    <HorizontalLayout/>
                    <FitContent width='true'/>
                    <object name='0' rect='center 0,0 300,100'><Shape fill='#FFFFFF'/></object>
                    <object name='1' rect='center 0,0 200,100'><Shape fill='#FFFFFF'/></object>
                    <object name='2' rect='center 0,0 400,100'><Shape fill='#FFFFFF'/></object>
                  </object>
                </template>
                """));
        Enter("Pages");
        _canvas = new SceneObject("Canvas").Add<Canvas>();
    }

    /// <summary>
    /// Zero with the first item at the left edge, and further below zero the further the rows have
    /// moved left.
    /// </summary>
    private float Place => _pager.FindNamed("Pages")!.Area!.AnchoredPosition.X;

    /// <summary>A flick leads to the next item, and a finger that rests first to the nearest one.</summary>
    [Theory]
    [InlineData(0, -150, 0, 1)]
    [InlineData(0, -380, 0, 1)]
    [InlineData(0, -380, 0.3f, 1)]
    [InlineData(0, -80, 0.3f, 0)]
    [InlineData(1, 150, 0, 0)]
    [InlineData(2, -150, 0, 2)]
    [InlineData(0, 150, 0, 0)]
    public void ItComesToRestWithOneItemInFocus(int start, float way, float rest, int focused)
    {
        var scroll = Open<FocusItemHorizontalScroll>("focus");
        var heard = new List<string>();
        scroll.MaxCount = 3;
        (scroll.OnDragStart, scroll.OnDragEnd) = (() => heard.Add("start"), () => heard.Add("end"));
        scroll.OnFocused = index => heard.Add($"{index}");
        // Jumping to an item reports no focus, which is why the list below begins with "start".
        scroll.SetFocusImmediately(start);
        Pull(way, rest);
        Host.Step(60);
        Assert.Equal(["start", "end", $"{focused}"], heard);
        // The items are 300, 200 and 400 wide, so they begin at 0, 300 and 500. The last place is
        // also the furthest possible one: 900 of content less 400 of window.
        Assert.Equal(new[] { 0, -300, -500 }[focused], Place, 0.1f);
    }

    [Fact]
    public void AGlideTakesItsTimeAndEndsWhereItWasGoing()
    {
        var scroll = Open<FocusItemHorizontalScroll>("focus");
        var focused = -1;
        scroll.OnFocused = index => focused = index;
        // At 1200 a second the way of 300 takes a quarter of a second, so seven steps end in the
        // middle of it.
        scroll.SetFocus(1);
        Host.Step(7);
        Assert.InRange(Place, -170, -120);
        // The jump shows at once but does not end the glide, which goes on to item 1 and reports
        // it when it arrives.
        scroll.SetFocusImmediately(2);
        Assert.Equal((-500, -1), (Place, focused));
        Host.Step(9);
        Assert.Equal((-300, 1), (Place, focused));

        // With the scroll switched off, the rows stay about where the finger left them and no
        // focus is reported.
        scroll.DeActiveScroll();
        focused = -1;
        Pull(-100, rest: 0.3f);
        Host.Step(60);
        Assert.Equal((true, -1), (Place is < -350 and > -400, focused));
    }

    /// <summary>
    /// The threshold is 0.3 of a page of 400, which is 120: a pull of 170 turns the page and one of
    /// 110 falls back. At the first and last page a pull outwards leads nowhere.
    /// </summary>
    [Theory]
    [InlineData(1, -170, 2)]
    [InlineData(1, -110, 1)]
    [InlineData(1, 170, 0)]
    [InlineData(1, 110, 1)]
    [InlineData(2, -170, 2)]
    [InlineData(0, 170, 0)]
    public void APageTurnsWhenItIsPulledFarEnough(int start, float way, int page)
    {
        var snap = Open<HorizontalScrollSnap>("snap");
        snap.InitScrollView(["a", "b", "c"]);
        snap.MoveToPage(start, force: true);
        Host.Step();
        Pull(way, rest: 0);
        Host.Step(20);
        Assert.Equal(-400 * page, Place, 0.1f);

        // The second call comes before the first move has had a step, and the later target wins.
        snap.MoveToPage(0, force: false);
        snap.MoveToPage(2, force: false);
        Host.Step(20);
        Assert.Equal(-800, Place, 0.1f);
    }

    private T Open<T>(string template) where T : Component
    {
        _pager = Host.Assets.Load<ObjectTemplate>($"ui/{template}").Instantiate(_canvas.Object);
        Host.Step();
        return _pager.Need<T>();
    }

    /// <param name="rest">Seconds before the finger lifts.</param>
    private void Pull(float way, float rest)
    {
        const int steps = 8;
        // The way is laid evenly around the middle of the display: for -150 the finger goes from
        // 75 right of it to 75 left of it.
        var start = Host.Display.Size / 2 - new Vector2(way / 2, 0);
        Host.Touches.Press(1, start);
        for (var step = 1; step <= steps; step++)
        {
            Host.Step();
            Host.Touches.Move(1, start + new Vector2(way * step / steps, 0));
        }
        // The last move of the loop has not been followed by a step yet, so one is needed even
        // when rest is 0. A longer rest lets the speed die down, which turns a flick into a slow
        // drag.
        Host.Step(1 + (int)(rest * Clock.StepsPerSecond));
        Host.Touches.Release(1);
        Host.Step();
    }
}
