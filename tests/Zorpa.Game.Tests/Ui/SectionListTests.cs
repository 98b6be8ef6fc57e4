/*
 * Checks where a vertical list with sections puts its headers and rows, which of them it keeps as
 * objects, and what folding, scrolling and removing do to them. The constructor builds a list 600
 * high from small templates, with rows of 100 and headers of 40. FoldingList adds folding by
 * header to the list under test, and SectionRow shows each row's place and how often it was
 * updated. The tests read both back from the scene instead of asking the list.
 */
using System.Numerics;

namespace Zorpa.Tests;

public sealed class SectionListTests : ResourceTest
{
    private readonly FoldingList _list;

    public SectionListTests()
    {
        BuiltIn("ui",
            ("row", "<template name='row' rect='center 0,0 400,100'><SectionRow/><Shape fill='#FFFFFF'/></template>"),
            ("header", "<template name='header' rect='center 0,0 400,40'><SectionRow/><Shape fill='#FFFFFF'/></template>"),
            ("list", """
                <template name='list' rect='center 0,0 400,600'>
                  <ScrollView content='Rows'/>
                  <FoldingList row='ui/row' header='ui/header' scrollStartMargin='10' headerStartMargin='5' headerEndMargin='5' itemHalfMargin='4'/>
                  <object name='Rows' rect='stretchx/top 0 0 100 pivot top'/>
                </template>
                """));
        Enter("Rows");
        var canvas = new SceneObject("Canvas").Add<Canvas>();
        _list = Host.Assets.Load<ObjectTemplate>("ui/list").Instantiate(canvas.Object).Need<FoldingList>();
    }

    private SceneObject Contents => _list.Object.FindNamed("Rows")!;

    /// <summary>
    /// Sorted by place, as the order in which the scene yields its rows need not be the order on
    /// screen.
    /// </summary>
    private IEnumerable<string> Seen => from row in Host.Scenes.FindAll<SectionRow>() orderby row.Top select row.Data;

    [Fact]
    public void EverySectionLiesBelowTheOneBefore()
    {
        _list.InitScrollView([["a0", "a1"], ["b0", "b1"], ["c0", "c1"]], ["A", "B", "C"]);

        // A section takes 5 + 40 + 5 for its header and 2 * (4 + 100 + 4) for its rows, so 266.
        // Three of them and the start margin of 10 make 808. B lies at 10 + 266 + 5 = 281, and b0
        // at 281 + 40 + 5 + 4 = 330.
        Assert.Equal(808, Contents.Area!.Size.Y);
        Assert.Equal((281, 330), (TopOf("B"), TopOf("b0")));
        Assert.Equal(["A", "a0", "a1", "B", "b0", "b1", "C", "c0", "c1"], Seen);
    }

    [Fact]
    public void AFoldedSectionKeepsItsHeaderAndTheNextOnesMoveUp()
    {
        _list.InitScrollView([["a0", "a1"], ["b0", "b1"], ["c0", "c1"]], ["A", "B", "C"]);

        _list.Fold("B");

        // Folded, B takes only the 50 of its header, so C moves up to 10 + 266 + 50 + 5 = 331.
        Assert.Equal((281, 331, 380), (TopOf("B"), TopOf("C"), TopOf("c0")));
        Assert.Equal(["A", "a0", "a1", "B", "C", "c0", "c1"], Seen);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void AFoldedSectionIsFoundByItsHeader(bool isTop)
    {
        _list.InitScrollView([Rows("a", 20), Rows("b", 20), Rows("c", 20)], ["A", "B", "C"]);
        _list.Fold("B");

        _list.ScrollToItem(1, 7, isTop, isImmediately: true);

        // Row 7 of B has no place while B is folded, so the header has to come into view instead,
        // whichever edge was asked for. The position of the contents grows as the list scrolls
        // down, hence the difference.
        Assert.InRange(TopOf("B") - Contents.Area!.AnchoredPosition.Y, -50, 600);
        Assert.DoesNotContain("b7", Seen);
    }

    [Fact]
    public void WhoFoldsTheEndOfTheListComesBackToWhatIsLeft()
    {
        _list.InitScrollView([Rows("a", 3), Rows("b", 50)], ["A", "B"]);
        _list.ScrollToItem(1, 49, isTop: true, isImmediately: true);

        _list.Fold("B");
        // What is left is 10 + 374 + 50 = 434 high, less than the view of 600, so the list has to
        // return to 0. It gets two seconds for that.
        Host.Step(2 * Clock.StepsPerSecond);

        Assert.Equal(["A", "a0", "a1", "a2", "B"], Seen);
        Assert.Equal(0, Contents.Area!.AnchoredPosition.Y, 1f);
    }

    [Fact]
    public void WhatStaysInSightIsLeftAlone()
    {
        var news = new List<PositionInfo>();
        _list.OnItemChanged = news.Add;
        _list.InitScrollView([.. Enumerable.Range(0, 20_000).Select(row => $"{row}")]);
        Host.Step();
        // The rows of the first filling are not reported.
        Assert.Empty(news);
        var before = Host.Scenes.FindAll<SectionRow>().ToDictionary(row => row.Data, row => (row, row.Updates));

        Contents.Area!.AnchoredPosition += new Vector2(0, 300);
        Host.Step();

        // Rows lie 108 apart, so moving by 300 brings in just two more, reported as section 0 with
        // their row numbers.
        Assert.Equal([new(0, 10), new(0, 11)], news);
        var stayed = Host.Scenes.FindAll<SectionRow>().Where(row => before.ContainsKey(row.Data));
        // A row still in sight must keep its object and its count of updates, or scrolling would
        // do needless work.
        Assert.All(stayed, row => Assert.Equal(before[row.Data], (row, row.Updates)));

        _list.ScrollToItem(0, 19_999, isTop: true, isImmediately: true);
        Assert.Equal("19999", Seen.Last());
        // Of 20,000 rows only about a viewful may exist as objects, also after a jump to the end.
        Assert.InRange(Seen.Count(), 8, 14);
        Assert.Equal(2, news.Count);
    }

    [Fact]
    public void ARowThatLeavesTheListLeavesNoGap()
    {
        var rows = new[] { "a0", "a1", "a2" };
        _list.InitScrollView(rows);

        _list.RemoveItem(rows[1]);

        Assert.Equal(["a0", "a2"], Seen);
        // The second place: start margin, half margin, and one row with both of its half margins.
        Assert.Equal(10 + 4 + 108, TopOf("a2"));
    }

    private static string[] Rows(string section, int count) => [.. Enumerable.Range(0, count).Select(row => $"{section}{row}")];

    private float TopOf(string data) => Host.Scenes.FindAll<SectionRow>().Single(row => row.Data == data).Top;
}

public sealed class SectionRow : ScrollListItem<string>
{
    /// <summary>
    /// Positions count upwards, so the sign is turned to measure how far down the row lies.
    /// </summary>
    public float Top => -Object.Area!.AnchoredPosition.Y;

    public int Updates { get; private set; }

    public override void UpdateItem() => Updates++;
}

public sealed class FoldingList : SectionedVerticalScrollList
{
    private readonly HashSet<string> _folded = [];

    public void Fold(string section)
    {
        _folded.Add(section);
        Rearrange();
    }

    /// <summary>
    /// A list may have been filled without headers, so that is asked before the header is read.
    /// Sections with the same header fold together.
    /// </summary>
    protected override bool IsFolded(int section) => HasHeader(section) && _folded.Contains(HeaderOf<string>(section));
}
