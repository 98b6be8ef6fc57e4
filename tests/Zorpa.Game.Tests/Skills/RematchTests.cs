/*
 * Redeals the colours of a board and counts the groups that are ready to be matched, both for a
 * drawn number and for boards too small for it.
 */
namespace Zorpa.Tests;

public sealed class RematchTests : BoardSkillTest
{
    private static int Matches => Game.Grid.GetCellConnectionListWithCount(3).Count;

    [Fact]
    public void As_many_matches_are_ready_as_were_drawn()
    {
        // The drawing has 36 places, one of them a bomb and one ice; a redeal must leave these two
        // as they are.
        SettledBoard("""
            ?   ?   ?   ?   ?
              ?   m   ?   ?
            ?   ?   ?   ?   ?
              ?   ?   i   ?
            ?   ?   ?   ?   ?
              ?   ?   ?   ?
            ?   ?   ?   ?   ?
              ?   ?   ?   ?
            """);
        var ice = At(5, -1).Bubble;
        // Six rounds of 0 to 5 run on the same board, so each deal starts from what the last one
        // left.
        for (var count = 0; count < 36; count++)
        {
            Start(new Rematch { SkillKeys = Keys($"Pop{count % 6}Rate 1") });
            Assert.Equal(count % 6, Matches);
        }
        Assert.Equal((36, 1, ice), (Game.Grid.AllBubbles.Count, Game.Grid.GetSpecialBombs().Count, At(5, -1).Bubble));
        // Bubbles may still be on their way after a deal; half a second later each has to rest on
        // its own cell.
        Host.Step(30);
        Assert.All(Game.Grid.GetCellList(), cell => Assert.Equal(cell.Transform.Position, cell.Bubble!.Transform.Position));
    }

    /// <summary>
    /// Groups take three cells: two bubbles give none, a column of three gives one, and a column of
    /// seven gives two with one bubble over.
    /// </summary>
    [Theory]
    [InlineData("a   b", 0)]
    [InlineData("a\n\nb\n\nc", 1)]
    [InlineData("a\n\nb\n\nc\n\nd\n\ne\n\nf\n\ng", 2)]
    public void A_small_board_has_as_many_as_it_has_room_for(string drawing, int expected)
    {
        SettledBoard(drawing);
        Start(new Rematch());
        Assert.Equal(expected, Matches);
    }
}
