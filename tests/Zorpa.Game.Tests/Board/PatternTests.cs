/*
 * Covers the special pattern, three pairs of equal bubbles around a centre that a single shot can
 * join. One test paints the pattern by hand and asks the grid to find it; the others let builders
 * refill an empty board and look for one that the refill has made. OnReady opens a turn, and a
 * refill after it may bring one pattern. Balance, Signs and the colours of the map have to be set
 * before Board.
 */
namespace Zorpa.Tests;

public sealed class PatternTests : BoardTest
{
    private const string Empty = "v   v   v   v\n  v   v   v\no   o   o   o\n  o   o   o\no   o   o   o\n  o   o   o\no   o   o   o\n  o   o   o\no   o   o   o\n  o   o   o";

    /// <summary>Seven columns in three colours, without two neighbours of the same.</summary>
    private static string Honeycomb => string.Join('\n', Enumerable.Range(0, 13).Select(line => string.Concat(
        Enumerable.Range(0, 7).Select(x => (line + x) % 2 == 0 ? "bcd"[(x + (x + line) / 2) % 3] + " " : "  "))));

    /// <summary>Pairs go out from the centre to the left, to the right and down.</summary>
    [Theory]
    [InlineData("aaa", "", 6)]
    [InlineData("aae", "", 4)]
    [InlineData("aa", "", 0)]
    [InlineData("aaa", "touched", 0)]
    [InlineData("aaa", "centre", 0)]
    public void A_pattern_is_three_pairs_of_one_colour_that_only_a_shot_joins(string pairs, string also, int cells)
    {
        // In the honeycomb a neighbour's colour index differs by 1 or 2 modulo 3: one cell down
        // adds 1, a column to the right adds 1 going up and 2 going down. So no two neighbours
        // match, and as it uses just b, c and d, each a is one the test paints.
        Board(Honeycomb);
        var centre = At(3, 2);
        // Each pair fills the first and second cell in its direction, so three pairs make six
        // cells. With "aae" the third is still a pair but in another colour, which leaves 4; with
        // "aa" the two cells below differ, so there is no pattern.
        Pos3[] ways = [Pos3.LeftUp, Pos3.RightUp, Pos3.Down];
        for (var i = 0; i < pairs.Length; i++)
        {
            Paint(centre.Pos3 + ways[i], pairs[i]);
            Paint(centre.Pos3 + ways[i] * 2, pairs[i]);
        }
        // The third cell down lengthens the lower pair to three, and the pattern no longer counts.
        if (also == "touched") Paint(centre.Pos3 + Pos3.Down * 3, 'a');
        // A centre that has the colour already joins the pairs without a shot.
        if (also == "centre") Paint(centre.Pos3, 'a');

        var pattern = Game.Grid.GetSpecialPattern(Cell.CellGrid.MIN_POP_NUM);

        Assert.Equal(cells, pattern?.PatternCellList.Count ?? 0);
        if (pattern is null) return;
        Assert.Equal(centre, pattern.CenterCell);
        Assert.All(pattern.PatternCellList, cell => Assert.Equal(Colour('a'), cell.BubbleID));
        Assert.All(pattern.AroundCellsOfPatternCells, cell => Assert.NotEqual(Colour('a'), cell.BubbleID));
    }

    [Fact]
    public void Once_a_turn_a_refill_brings_a_pattern_and_the_shot_for_it()
    {
        Balance.BestPickPer = 100;
        Board(Empty);
        Fill();
        // The first fill comes before OnReady and must not bring a pattern, even at a chance of
        // 100.
        Assert.False(HasWholePattern());

        Game.Grid.OnReady();
        Refill();
        var shot = Game.BubbleFactory.BuildReservedBubble().ID;
        // A shot that joins all pairs pops itself and six others, hence a count above 6. The next
        // check makes sure that nothing would pop without the shot.
        Assert.Contains(Game.Grid.AllCells, cell => cell.GetPopCountByBubbleID(shot) > 6);
        Assert.DoesNotContain(Game.Grid.AllCells, cell => cell.GetPopCount() >= Cell.CellGrid.MIN_POP_NUM);

        // Without another OnReady it is still the same turn, and its pattern is used up.
        Refill();
        Assert.False(HasWholePattern());
    }

    [Theory]
    [InlineData(Cell.CellType.LOOP_BUILDER, false)]
    [InlineData(Cell.CellType.BUBBLE_BUILDER, true)]
    public void What_the_stage_itself_has_chosen_leaves_no_room_for_a_pattern(Cell.CellType builder, bool isShotChosen)
    {
        Balance.BestPickPer = 100;
        // Replaces the usual meaning of v, so it must come before Board reads the drawing.
        Signs['v'] = new Unit { CellType = builder };
        if (isShotChosen) Map.SelectedColor = [MapEditor_BubbleColor.BUBBLE_A];
        Board(Empty);
        Fill();

        Game.Grid.OnReady();
        Refill();

        Assert.False(HasWholePattern());
        // The chance is still at its full value, so the missing pattern is not explained by a
        // lower one.
        Assert.Equal(100, Game.BEST_PICK_PER);
    }

    private static bool HasWholePattern() =>
        Game.Grid.AllCells.Exists(cell => Game.BubbleFactory.GetAllBubbleHashs().Exists(id => cell.GetPopCountByBubbleID(id) > 6));

    private static BubbleID Colour(char sign) => Game.BubbleFactory.IndexToBubbleHash(sign - 'a')!;

    private static void Paint(Pos3 place, char colour) =>
        Game.Grid.GetCell(place)!.PushBubble(Game.BubbleFactory.BuildBubble(Colour(colour), BubbleType.Normal, null));

    /// <summary>The whole board anew.</summary>
    private void Refill()
    {
        // The query is lazy: a cell gives up its bubbles when the loop reaches it, including those
        // that lie covered.
        foreach (var bubble in Game.Grid.AllCells.SelectMany(cell => cell.PickAllBubbles())) bubble.RemoveSelfWithoutMissionUpdate(0);
        // Has to follow the emptying, so that the check and the settling after it work on empty
        // cells.
        Game.Grid.ReadyToCheckPopAllCells();
        Settle();
    }
}
