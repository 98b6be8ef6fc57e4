/*
 * Checks how a cell chooses the bubble that refills it. The colours around it tell which ones
 * would pop, make a special bubble or allow a combo, and the grid's reserve type decides which of
 * these is wanted. Letters turns lists of ids back into the signs of the drawing, so that order
 * and repetition show in one string.
 */
namespace Zorpa.Tests;

public sealed class RefillTests : BoardTest
{
    /// <summary>Around the empty cell in the middle.</summary>
    [Theory]
    [InlineData("  a  \nb   a\n  o  \nb   c\n  d  ", "ab", "ab", "ab")]
    [InlineData("  a  \nb   e\n  o  \nf   c\n  d  \n    c", "c", "", "c")]
    [InlineData("  o  \no   o\n  o  \no   o\n  o  ", "", "", "")]
    public void New_bubbles_know_the_colours_around_them(string board, string pops, string bombs, string combos)
    {
        Board(board);
        // The middle is the one empty cell with all six neighbours; cells at the rim have fewer.
        var cell = Game.Grid.AllCells.Find(cell => !cell.HasBubble() && cell.NeighborCells().Count() == 6)!;
        // In the second board the lower "c" lies outside the ring but touches the one inside. That
        // pair matters for pops and combos, not for special bubbles.
        Assert.Equal(pops, Letters(cell.GetTypesFromNeighborToAvoidPop()));
        Assert.Equal(bombs, Letters(cell.GetTypesFromNeighborToAvoidSpecialBubble()));
        Assert.Equal(combos, Letters(cell.GetTypesFromNeighborToEnableCombo()));
    }

    /// <summary>
    /// With a chance of 0, three combos are still free and the fourth is blocked; a chance of 100
    /// blocks from the start.
    /// </summary>
    [Theory]
    [InlineData(0, 3, Cell.CellGrid.ReserveType.RANDOM)]
    [InlineData(0, 4, Cell.CellGrid.ReserveType.COMBO_BLOCK)]
    [InlineData(100, 0, Cell.CellGrid.ReserveType.COMBO_BLOCK)]
    public void Long_combos_end(int comboBlockPer, int combo, Cell.CellGrid.ReserveType expected)
    {
        Balance.ComboBlockPer = comboBlockPer;
        Board("o");
        Host.Step(60);
        Game.Pops.ComboCount = combo;
        Assert.Equal(expected, Game.Grid.GetReserveType());
    }

    [Fact]
    public void The_board_names_each_colour_that_it_shows_once()
    {
        Signs['x'] = Holding(BubbleType.MiniBomb);
        Board("b   a\n  x  \na   o");
        // The second "a", the bomb and the empty cell add nothing to the list.
        Assert.Equal("ba", Letters(Game.Grid.GetBubbleNormalIdsOnGrid()));
    }

    [Fact]
    public void Pops_are_set_up_only_as_often_as_is_allowed()
    {
        Board("b\n\nb\n\no");
        // Allows a single arranged pop: the first new bubble completes three "b", the second, made
        // in the emptied cell, must match nothing.
        Game.Grid.SetEnableMaxComboCount(1);
        var cell = At(0, 0);
        cell.GenerateBubble(cell, Cell.CellGrid.ReserveType.COMBO_ENABLE);
        Assert.Equal(3, cell.GetPopCount());
        cell.PickAllBubbles();
        cell.GenerateBubble(cell, Cell.CellGrid.ReserveType.COMBO_ENABLE);
        Assert.Equal(1, cell.GetPopCount());
        Assert.Throws<ArgumentOutOfRangeException>("reserveType", () => cell.GenerateBubble(cell, Cell.CellGrid.ReserveType.REPLAY));
    }

    private static string Letters(List<BubbleID> ids) =>
        string.Concat(ids.Select(id => (char)('a' + Game.BubbleFactory.GetAllBubbleHashs().IndexOf(id))));
}
