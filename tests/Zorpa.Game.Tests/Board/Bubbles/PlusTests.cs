/*
 * Checks that extra balls popped on the board end up as turns of the shooter, and when. The
 * constructor lays three of them at (0, 1) and keeps the bubble, since the tests follow it after
 * it has left its cell. One test goes through a match, the other pops the bubble by hand to time
 * each step.
 */
namespace Zorpa.Tests;

/// <summary>Extra balls on the board.</summary>
public sealed class PlusTests : BoardTest
{
    private readonly Bubble _plus;

    public PlusTests()
    {
        Signs['+'] = new Unit { Bubbles = [new QuentaStage_Bubble { BubbleType = BubbleType.Plus, Value = 3 }] };
        Board("""
            b   d
              c
            +   b
              d
            c   e
            """);
        _plus = At(0, 1).Bubble!;
    }

    [Fact]
    public void A_pop_beside_them_sends_them_to_the_shooter()
    {
        Assert.Equal("+3", _plus.Object.Find<Text>()!.Value);
        Match(Id('h'), At(0, 2), At(1, 1), At(2, 1));
        Assert.Equal((3, false), (Game.Shooter.GetRemainTurn(), At(0, 1).HasBubble()));
        Assert.Empty(Logged);
    }

    [Fact]
    public void They_are_glad_first_and_the_game_waits_until_all_is_seen()
    {
        At(0, 1).PickBubble();
        var (begin, place) = (Host.Clock.GameTime, _plus.Transform.Position);
        _plus.DoPop(0.2f);
        // Times count from begin and include the delay of 0.2 s, so the bubble rests for a second
        // before it moves.
        Assert.Equal(1.2, When(() => _plus.Transform.Position != place), 0.05);
        Assert.Equal(1.7, When(() => Game.Shooter.GetRemainTurn() == 3), 0.05);
        Assert.True(Game.Cycle.IsWaiting());
        Assert.Equal(2.2, When(() => !Game.Cycle.IsWaiting()), 0.05);
        Assert.Equal(3.2, When(() => _plus.IsCollected), 0.05);

        // Moves the clock on until something happens, so the calls must stand in the order of the
        // events.
        double When(Func<bool> happens)
        {
            Assert.True(Host.StepUntil(happens));
            return Host.Clock.GameTime - begin;
        }
    }
}
