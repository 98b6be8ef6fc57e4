/*
 * Checks a scroll list that shows thousands of rows through a few views which it uses again and
 * again. The constructor builds a window 600 high from templates and fills it; TestRow then sets
 * its own height from its data, which is how the list learns it. Tests drag, jump or exchange rows
 * and call Seen, which checks that the views fill the window without gaps. Positions count from
 * the middle of the window, so its edges lie at 300 and -300.
 */
using System.Numerics;

namespace Zorpa.Tests;

/// <summary>Five thousand rows, of which each third is three times as high as the others; a template knows nothing of that.</summary>
public sealed class ListTests : ResourceTest
{
    private readonly List<string> _rows = [.. Enumerable.Range(0, 5000).Select(row => row % 3 == 0 ? $"{row} high" : $"{row} low")];
    private readonly ScrollListLayoutGroup _list;

    public ListTests()
    {
        BuiltIn("ui",
            ("row", "<template name='row' rect='center 0,0 400,50'><TestRow/><Shape fill='#FFFFFF'/><Button/></template>"),
            ("list", """
                <template name='list' rect='center 0,0 400,600'>
                  <ScrollView content='Rows'/>
                  <ScrollListLayoutGroup row='ui/row'/>
                  <object name='Rows' rect='stretchx/top 0 0 100 pivot top'>
                    <VerticalLayout padding='0,20,0,30' spacing='10' controlsWidth='true' expandsWidth='true'/><FitContent height='true'/>
                  </object>
                </template>
                """));
        Enter("Rows");
        var canvas = new SceneObject("Canvas").Add<Canvas>();
        _list = Host.Assets.Load<ObjectTemplate>("ui/list").Instantiate(canvas.Object).Need<ScrollListLayoutGroup>();
        _list.InitScrollView(_rows);
        // The rows get their places with this step.
        Host.Step();
    }

    private List<TestRow> Views => [.. Host.Scenes.FindAll<TestRow>().OrderBy(row => row.Index)];

    /// <summary>Whatever happens to the list, what is seen of it has neither holes nor rows that lie over others.</summary>
    private List<TestRow> Seen()
    {
        var views = Views;
        // Pairs each view with the next one below. Neighbours differ by one in index and lie 10
        // apart, the spacing of the layout.
        foreach (var (upper, lower) in views.Zip(views.Skip(1)))
        {
            Assert.Equal(upper.Index + 1, lower.Index);
            Assert.Equal(upper.Lower - 10, lower.Upper, 0.1f);
        }
        Assert.InRange(views.Count, 6, 30);
        // The top of the window must be covered, unless the first row is reached; the next line
        // asks the same of the bottom and the last row.
        Assert.True(views[0].Index == 0 || views[0].Upper > 300);
        Assert.True(views[^1].Index == _rows.Count - 1 || views[^1].Lower < -300);
        Assert.All(views, view => Assert.Equal(_rows[view.Index], view.Data));
        return views;
    }

    [Fact]
    public void FingersReachEveryRowThroughAHandfulOfViews()
    {
        var isAtEnd = false;
        _list.OnScrollEnd = () => isAtEnd = true;
        // The upper edge at 300 less the padding of 20. At the end of the list it is -300 plus 30,
        // which gives -270.
        Assert.Equal(280, Seen()[0].Upper, 0.1f);
        for (var i = 0; i < 20; i++)
        {
            Host.Drag(new Vector2(320, 300), new Vector2(320, 800), 0.1f);
            Seen();
        }
        // Lets the list roll out after the last drag, so that what follows starts from rest.
        Host.Step(200);
        Assert.True(Seen()[0].Index > 50);
        Assert.False(isAtEnd);
        _list.ScrollToRow(_rows.Count - 1);
        Host.Step();
        Assert.Equal(-270, Seen()[^1].Lower, 0.1f);
        Assert.True(isAtEnd);
    }

    /// <summary>Nobody knew how high those above are.</summary>
    [Fact]
    public void WhoJumpsThereAndLooksBackSeesNothingHop()
    {
        _list.ScrollToRow(3000);
        Host.Step();
        // The row has to arrive at the upper edge, although the heights of the 3000 rows before it
        // are unknown.
        Assert.InRange(Seen().Find(row => row.Index == 3000)!.Upper, 279, 301);
        for (var i = 0; i < 100; i++)
        {
            // Keeps where the rows were before the drag; those still in view afterwards are
            // compared by index, not by view, since a view may have changed its row.
            var before = Seen().ToDictionary(row => row.Index, row => row.Upper);
            Host.Drag(new Vector2(320, 540), new Vector2(320, 500), 0.05f);
            // Twenty or so for the finger, and what it rolls on; a row that had hopped would be a hundred off.
            Assert.All(Seen().Where(row => before.ContainsKey(row.Index)), row => Assert.InRange(before[row.Index] - row.Upper, 0, 60));
        }
    }

    [Fact]
    public void ARowStaysSelectedWhileItIsOutOfSight()
    {
        Host.Tap(Views[2].Object);
        _list.ScrollToRow(1000);
        // The view that showed row 2 may now show another, and the mark must not travel with it.
        Assert.DoesNotContain(Seen(), row => row.IsMarked);
        Host.Tap(Views.Find(row => row.Index == 1001)!.Object);
        // Tapping 1001 has also taken the mark from row 2, which was out of sight then and had no
        // view to be told.
        _list.ScrollToRow(0);
        Assert.DoesNotContain(Seen(), row => row.IsMarked);
        _list.ScrollToRow(1001);
        Assert.Equal([1001], Seen().Where(row => row.IsMarked).Select(row => row.Index));
    }

    [Fact]
    public void OtherRowsComeWithoutHarmToTheOldOnes()
    {
        _list.ScrollToRow(40);
        var seen = Seen().ConvertAll(row => (row.Index, row.Upper));
        _list.UpdateScrollView([.. _rows, "5000 low"]);
        // A row added at the end moves nothing: the same indexes stand at the same heights, even
        // before the next step.
        Assert.Equal(seen, Views.ConvertAll(row => (row.Index, row.Upper)));
        // InitScrollView starts anew from the top, unlike UpdateScrollView, so the one row stands
        // at 280 although the list had been scrolled to 40.
        _list.InitScrollView(["0 low"]);
        Host.Step();
        Assert.Equal(("0 low", 280), (Assert.Single(Views).Data, Views[0].Upper));
        _list.InitScrollView([]);
        Assert.Equal((0, false), (Views.Count, _list.HasData));
        // The list must not have emptied or changed the rows that were handed to it.
        Assert.Equal(5000, _rows.Count);
    }

    [Fact]
    public void AnEmptiedListIsAsShortAsItLooks()
    {
        _list.ScrollToRow(3000);
        _list.ResetLayoutGroup();
        Host.Step();
        var contents = _list.Object.Need<ScrollView>().Content;
        // Back at the top and without rows, the contents are as high as their padding: 20 above
        // and 30 below.
        Assert.Equal((0, 50), (contents.AnchoredPosition.Y, contents.Size.Y));
    }
}

public sealed class TestRow : LayoutElementData<string>
{
    public bool IsMarked { get; private set; }

    /// <summary>From the middle of the window.</summary>
    public float Upper => Lower + Object.Area!.Size.Y;

    /// <summary>
    /// Adds up the row's own place, the lower edge of its area and the place of the contents that
    /// hold it, because scrolling moves the contents and not the row.
    /// </summary>
    public float Lower => Transform.LocalPosition.Y + Object.Area!.Rect.Min.Y + Object.Parent!.Transform.LocalPosition.Y;

    protected override void UpdateView()
    {
        // The template gives 50 to any row, so the true height is known after the data has
        // arrived. The width is kept.
        Object.Area!.SizeDelta = Object.Area.SizeDelta with { Y = Data.EndsWith("high", StringComparison.Ordinal) ? 150 : 50 };
        // The view may have shown another row before, so its mark has to be set for the new one as
        // well.
        UpdateSelection();
    }

    protected override void UpdateSelection() => IsMarked = Selected;

    /// <summary>
    /// The row doesn't mark itself: the group decides who is selected, and the mark follows in
    /// UpdateSelection.
    /// </summary>
    protected override void OnClick() => Group.ToggleGroup(this);
}
