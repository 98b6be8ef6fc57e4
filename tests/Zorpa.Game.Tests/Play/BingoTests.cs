/*
 * Checks when bingo marks light up, go out and count towards the goal. The constructor lays out
 * seven marks, one of them under a small bomb. The tests then light marks, by a pop or directly,
 * run a single phase of the game's cycle, and look at the marks and the goal's counter.
 */
using static Zorpa.BubbleType;

namespace Zorpa.Tests;

public sealed class BingoTests : GoalTest
{
    public BingoTests()
    {
        new SceneObject("Grid").Add<Cell.BingoCellGrid>();
        new SceneObject("Pops").Add<BingoPopManager>();
        Signs['*'] = Mark(new QuentaStage_Bubble { Color = MapEditor_BubbleColor.RANDOM_BUBBLE });
        Signs['m'] = Mark(new QuentaStage_Bubble { BubbleType = MiniBomb });
        // Every line has two or three of them.
        Ask("""
              *
            *   *
              m
            *   *
              *
            """, ("Bingo", 9));
    }

    private static BingoCell[] Marks => [.. Game.Grid.AllOnCellObjects.OfType<BingoCell>()];

    private static int Count => Goals.GetChecker("Bingo")!.Current;

    /// <summary>The middle column pops, whose uppermost mark may be lit already.</summary>
    [Theory]
    [InlineData(PopType.Matching3, Normal, false, "lit lit lit")]
    [InlineData(PopType.Matching3, Normal, true, "dark lit lit")]
    [InlineData(PopType.Rainbow, Normal, true, "lit lit lit")]
    [InlineData(PopType.NoAroundPop, MiniBomb, false, "dark lit dark")]
    public void What_pops_decides_which_marks_light_up(PopType reason, BubbleType bomb, bool isOneLit, string expected)
    {
        // From the lowest mark to the uppermost; the middle cell holds the bomb.
        Cell[] column = [At(1, -1), At(1, 0), At(1, 1)];
        if (isOneLit) Mark(column[2]).ActiveBingo();
        // A match toggles: it lights dark marks and puts out a lit one. A rainbow only lights
        // them. With the small bomb only the bomb's own cell lights up.
        Game.Pops.PushPopInfo(BubblePopInfo.GetSinglePopInfo(0, [.. column.Select(cell => cell.Bubble)], reason, affectedType: bomb));
        Play(Game.Cycle.Do(Game.Cycle.Pop));
        Assert.Equal(expected, string.Join(' ', column.Select(cell => Mark(cell).IsActive ? "lit" : "dark")));
        // The tint shows only where a match has put a mark out, and 40 steps later it is gone.
        Assert.Equal(isOneLit && reason == PopType.Matching3, IsRed());
        Host.Step(40);
        Assert.False(IsRed());

        bool IsRed() => Mark(column[2]).Object.Find<Image>()!.Tint != Colour.White;
    }

    [Fact]
    public void Whole_lines_count_once_for_each_mark_and_go_out()
    {
        Mark(At(0, 0)).ActiveBingo();
        Mark(At(1, 0)).ActiveBingo();
        Play(Game.Cycle.Do(Game.Cycle.PostPop));
        // Two marks of a line of three aren't enough: nothing counts and both stay lit.
        Assert.Equal((0, 2), (Count, Marks.Count(mark => mark.IsActive)));

        foreach (var cell in new[] { At(2, 0), At(1, 1), At(1, -1) }) Mark(cell).ActiveBingo();
        Play(Game.Cycle.Do(Game.Cycle.PostPop));
        Play(Game.Cycle.Do(Game.Cycle.PostPop));
        // Two full lines cross at At(1, 0). That mark counts once, so it is 5 and not 6. The
        // second PostPop adds nothing, as the marks are out by then.
        Assert.Equal((5, 0), (Count, Marks.Count(mark => mark.IsActive)));
    }

    private static BingoCell Mark(Cell cell) => cell.GetBingoCell()!;

    /// <summary>
    /// A cell's content for the board's signs: the given bubble with a bingo mark on the same cell.
    /// </summary>
    private static Unit Mark(QuentaStage_Bubble bubble) => new()
    {
        Bubbles = [bubble],
        OnCellObjects = [new QuentaStage_OnCellObject { OnCellObjectType = OnCellObjectType.Bingo }],
    };
}
