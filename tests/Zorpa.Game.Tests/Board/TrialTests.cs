/*
 * GetPopInfoByID foretells what would pop if a cell held a given colour, and these tests compare
 * that forecast with boards small enough to work out by hand. They cover matches that form only
 * after bubbles have fallen, the reach of bombs and chains of bombs. Picture writes down the whole
 * board as text, to prove that asking changed nothing.
 */
namespace Zorpa.Tests;

/// <summary>What a shot would pop, told without touching the board.</summary>
public sealed class TrialTests : BoardTest
{
    [Theory]
    [InlineData("bbacab", 3, 6)]
    [InlineData("bbabaa", 4, 4)] // a bomb comes between
    [InlineData("ibbcaa", 3, 6)] // ice falls with the friend below it
    public void What_falls_into_the_gap_and_pops_then_is_counted_too(string column, int matched, int all)
    {
        // The first letter is the top of the column and the last one is (0, 0). In bbacab the c at
        // (0, 2) is asked about with the a above it: three a match, then bb falls onto the last b
        // and these three pop too, so 3 are matched and 6 go in all.
        Board(string.Join("\n\n", column.AsEnumerable()));
        var info = At(0, 2).GetPopInfoByID(At(0, 3).BubbleID);
        Assert.Equal((matched, all), (info.PopCountByMatching3, info.PopBubbleList!.Distinct().Count()));
    }

    [Fact]
    public void A_cross_bomb_reaches_along_all_its_lines()
    {
        Signs['x'] = Holding(BubbleType.CrossBomb);
        Board("""
              a
            b   b
              x
            a   a
              b
            """);
        // No c is on the board, so nothing can match and the bomb alone accounts for all seven
        // bubbles, itself included.
        Assert.Equal(Game.Grid.AllBubbles.ToHashSet(), At(1, 0).GetPopInfoByID(Id('c')).PopBubbleList!.ToHashSet());
    }

    [Fact]
    public void Asking_leaves_the_board_as_it_is()
    {
        Signs['r'] = Holding(BubbleType.RainbowBomb);
        Signs['m'] = Holding(BubbleType.MiniBomb);
        Signs['i'] = Holding(BubbleType.Ice);
        Board("""
              v   v
            a   b   a
              a   r
            b   a   b
              i   b
            a   m   a
            """);
        Game.Grid.IgnorePop();
        var before = Picture();
        // More than 2 means that the list leaves out shots which pop nothing.
        foreach (var colour in Game.BubbleFactory.GetAllBubbleHashs()) Assert.All(Game.Grid.GetPopInfoListOccurPop(colour), info => Assert.True(info.Count > 2));
        foreach (var cell in Game.Grid.AllCells) cell.GetMaxAroundMatchInfo();
        Assert.Equal(before, Picture());
        Assert.False(Game.Grid.IsUnderChanging());
    }

    [Fact]
    public void Bombs_set_off_the_bombs_that_they_reach()
    {
        Signs['m'] = Holding(BubbleType.MiniBomb);
        Board("""
              m   c
            m   m   h
            """);
        // The bombs get a reach of one cell from the test itself, so the result doesn't hang on
        // the materials in the content.
        var material = new BubbleMaterial { Pop = [new() { Component = new RangePop { Power = 1 } }] };
        foreach (var bomb in Game.Grid.GetSpecialBombs()) bomb.Material = material;
        List<Cell> cells = [At(0, 0)];
        Cell.InsertRecursivePopListTo([], ref cells);
        // The chain runs from (0, 0) to (1, 0) to (2, -1), each a neighbour of the last. That
        // third bomb reaches the c at (3, -1), which sets off nothing, so the h beyond it is left
        // out.
        Assert.Equal([At(0, 0), At(1, 0), At(2, -1), At(3, -1)], cells);
    }

    /// <summary>
    /// The hash code is there to notice a bubble that was exchanged for another of the same looks.
    /// </summary>
    private static List<string> Picture() => Game.Grid.AllCells.ConvertAll(cell =>
        $"{cell.Pos3} {cell.BubbleID?.BubbleIdStr}: {string.Join(", ", cell.GetBubbles().Select(bubble =>
            $"{bubble.GetHashCode()} {bubble.ID?.BubbleIdStr} {bubble.PickCount} {bubble.Transform.Position} {bubble.ParentCell?.Pos3}"))}");
}
