namespace Zorpa.Tests;

public sealed class StageBuildingTests : BoardTest
{
    [Fact]
    public void A_drawn_board_stands_as_it_is_drawn()
    {
        Board("""
            a   c
              b
            b   o
              a
            """);

        Assert.Equal(["a", "b", "c", "b", "a", "-"], new[] { At(0, 1), At(0, 0), At(2, 0), At(1, 0), At(1, -1), At(2, -1) }.Select(Sign));
        Assert.Empty(Logged);
    }

    private static string Sign(Cell cell) =>
        cell.HasBubble() ? ((char)('a' + Game.BubbleFactory.GetAllBubbleHashs().IndexOf(cell.BubbleID!))).ToString() : "-";
}
