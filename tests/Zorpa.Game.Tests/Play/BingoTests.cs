using static Zorpa.BubbleType;

namespace Zorpa.Tests;

public sealed class BingoTests : GoalTest
{
    public BingoTests()
    {
        new SceneObject("Grid").Add<Cell.BingoCellGrid>();
        new SceneObject("Pops").Add<BingoPopManager>();
        Signs['*'] = Lamp(new QuentaStage_Bubble { Color = MapEditor_BubbleColor.RANDOM_BUBBLE });
        Signs['m'] = Lamp(new QuentaStage_Bubble { BubbleType = MiniBomb });
        // Every line has two or three of them.
        Ask("""
              *
            *   *
              m
            *   *
              *
            """, ("Bingo", 9));
    }

    private static BingoCell[] Lamps => [.. Game.Grid.AllOnCellObjects.OfType<BingoCell>()];

    private static int Count => Goals.GetChecker("Bingo")!.Current;

    /// <summary>The middle column pops, whose uppermost lamp may be on already.</summary>
    [Theory]
    [InlineData(PopType.Matching3, Normal, false, "on on on")]
    [InlineData(PopType.Matching3, Normal, true, "off on on")]
    [InlineData(PopType.Rainbow, Normal, true, "on on on")]
    [InlineData(PopType.NoAroundPop, MiniBomb, false, "off on off")]
    public void What_pops_decides_which_lamps_go_on(PopType reason, BubbleType bomb, bool isOneOn, string expected)
    {
        Cell[] column = [At(1, -1), At(1, 0), At(1, 1)];
        if (isOneOn) Lamp(column[2]).ActiveBingo();
        Game.Pops.PushPopInfo(BubblePopInfo.GetSinglePopInfo(0, [.. column.Select(cell => cell.Bubble)], reason, affectedType: bomb));
        Play(Game.Cycle.Do(Game.Cycle.Pop));
        Assert.Equal(expected, string.Join(' ', column.Select(cell => Lamp(cell).IsActive ? "on" : "off")));
        Assert.Equal(isOneOn && reason == PopType.Matching3, IsRed());
        Host.Step(40);
        Assert.False(IsRed());

        bool IsRed() => Lamp(column[2]).Object.Find<Image>()!.Tint != Colour.White;
    }

    [Fact]
    public void Whole_lines_count_once_for_each_lamp_and_go_out()
    {
        Lamp(At(0, 0)).ActiveBingo();
        Lamp(At(1, 0)).ActiveBingo();
        Play(Game.Cycle.Do(Game.Cycle.PostPop));
        Assert.Equal((0, 2), (Count, Lamps.Count(lamp => lamp.IsActive)));

        foreach (var cell in new[] { At(2, 0), At(1, 1), At(1, -1) }) Lamp(cell).ActiveBingo();
        Play(Game.Cycle.Do(Game.Cycle.PostPop));
        Play(Game.Cycle.Do(Game.Cycle.PostPop));
        Assert.Equal((5, 0), (Count, Lamps.Count(lamp => lamp.IsActive)));
    }

    private static BingoCell Lamp(Cell cell) => cell.GetBingoCell()!;

    private static Unit Lamp(QuentaStage_Bubble bubble) => new()
    {
        Bubbles = [bubble],
        OnCellObjects = [new QuentaStage_OnCellObject { OnCellObjectType = OnCellObjectType.Bingo }],
    };
}
