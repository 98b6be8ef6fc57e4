/*
 * Checks how a candle is lit by a pop beside it, burns down turn by turn and counts for the goal
 * only meanwhile. The goal shows how many are still wanted: "2" with the candle out, "1" with it
 * lit. PopBeside lights it and EndTurn lets time pass.
 */
namespace Zorpa.Tests;

/// <summary>Candles count as long as they burn.</summary>
public sealed class CandleTests : GoalTest
{
    public CandleTests()
    {
        // The sign has to be known before Ask reads the board.
        Signs['*'] = Holding(BubbleType.Reserved_16);
        Ask("""
            b   d
              c
            *   b
              d
            c   e
            """, ("Candle", 2));
    }

    private static Cell Place => At(0, 1);

    [Fact]
    public void A_pop_beside_it_lights_it_for_three_more_turns()
    {
        var candle = Place.Bubble!;
        for (var round = 0; round < 2; round++)
        {
            PopBeside();
            Assert.Equal("1", Shown("Candle"));
            foreach (var (left, wanted) in new[] { (3, "1"), (2, "1"), (1, "1"), (0, "2"), (0, "2") })
            {
                // The first end of a turn still leaves 3, and the goal takes the candle back when
                // 0 is reached. A further turn stays at 0.
                EndTurn();
                Assert.Equal((left, wanted), (candle.Value, Shown("Candle")));
            }
        }
        Assert.Equal(candle, Place.Bubble);
    }

    [Fact]
    public void One_that_burns_takes_new_time_and_counts_once()
    {
        PopBeside();
        EndTurn();
        EndTurn();
        PopBeside();
        // Without the second pop the value would now be 1.
        EndTurn();
        Assert.Equal((3, "1"), (Place.Bubble!.Value, Shown("Candle")));
    }

    /// <summary>Whatever takes it, the next one who gets it finds a new candle.</summary>
    [Fact]
    public void One_that_is_taken_away_burns_no_longer()
    {
        PopBeside();
        var candle = Place.PickBubbleIgnorePickable()!;
        candle.RemoveSelf(0);
        Host.Step(2);
        Assert.Equal((0, "2"), (candle.Value, Shown("Candle")));
        // Put back unlit and collected again, it must not be subtracted twice.
        Place.Bubble = candle;
        Game.BubbleFactory.CollectBubble(Place.PickBubbleIgnorePickable()!);
        Host.Step(2);
        Assert.Equal("2", Shown("Candle"));
    }

    private void EndTurn()
    {
        foreach (var bubble in Game.Grid.AllBubbles) bubble.DoReadyToNext();
        Host.Step(2);
    }

    private void PopBeside() => Match(Id('h'), At(0, 2), At(1, 1), At(2, 1));
}
