namespace Zorpa.Tests;

public sealed class CandyboxTests : BoardTest
{
    /// <summary>Friends pop beside the lower tub, and the upper one stands in the way of its sweets.</summary>
    [Fact]
    public void Sweets_take_what_is_above_them_and_set_off_the_next_tub()
    {
        Signs['*'] = Holding(BubbleType.Candybox);
        Board("""
            b   c
              *
            d   e
              c
            c   b
              *
            b   d
              e
            e   c
            """);
        // The board arranges itself a moment after the start.
        Host.Step(60);
        Match(Id('h'), At(0, 0), At(0, 1), At(1, 0));
        Pos3[] left = [At(0, 3).Pos3, At(2, 2).Pos3, At(2, 0).Pos3, At(2, -1).Pos3];
        Assert.Equivalent(left, Game.Grid.AllBubbles.Select(bubble => bubble.Pos3), strict: true);
        Assert.Empty(Logged);
    }
}
