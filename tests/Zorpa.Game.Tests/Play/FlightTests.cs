/*
 * Moves a mission trail and a clear coin step by step and checks them on the way and at their
 * goal. Take makes either effect through EffectFactory, puts it at the origin and starts it. The
 * tests then count steps, 60 to a second.
 */
using System.Numerics;

namespace Zorpa.Tests;

public sealed class FlightTests : GameTest
{
    [Fact]
    public void A_trail_bends_aside_and_arrives_in_time()
    {
        var trail = Take("Ingame_MissionTrail").Object.Need<MissionTrail>();
        var goal = new SceneObject("Goal");
        goal.Transform.Position = new Vector3(0, 4, 0);
        trail.Move(goal, 0.5f);
        Host.Step(15);
        // The goal lies straight above the start, so a straight flight would keep X at 0. Halfway,
        // after 15 of 30 steps, the trail must be visibly aside.
        Assert.InRange(MathF.Abs(trail.Transform.Position.X), 0.1f, 1);
        Host.Step(16);
        Assert.Equal(goal.Transform.Position, trail.Transform.Position);

        // The trail already lies on the goal, so this flight has no length. It must still end
        // there.
        trail.Move(goal, 0.5f);
        Host.Step(31);
        Assert.Equal(goal.Transform.Position, trail.Transform.Position);
    }

    [Fact]
    public void A_coin_is_seen_only_while_it_flies()
    {
        var effect = Take(EffectIdentifier.COIN_EFFECT);
        var coin = effect.Object.Need<ClearCoin>();
        // Both times become whole steps, so that the waits below can be counted: hidden during
        // StartTime, flying during MoveTime.
        var (start, time) = (StepsOf(coin.StartTime), StepsOf(coin.MoveTime));
        coin.Initialize();
        coin.Move();
        Assert.False(coin.Object.IsActive);
        Host.Step(start + 2);
        Assert.True(coin.Object.IsActive);
        Host.Step(time);
        // Arriving means coming within DESTINATION_OFFSET, not hitting the exact point.
        Assert.InRange(Vector3.Distance(Game.StageClear.CoinWorldDestination, coin.Transform.Position), 0, ClearCoin.DESTINATION_OFFSET);
    }

    /// <summary>
    /// Rounded up, so that a part of a step isn't lost: 0.51 seconds are 30.6 steps and count as
    /// 31.
    /// </summary>
    private static int StepsOf(float seconds) => (int)MathF.Ceiling(seconds * 60);

    private static EffectIdentifier Take(string name)
    {
        var effect = EffectFactory.Instance.InstantiateEffect(name);
        effect.SetPosition(Vector3.Zero);
        effect.Simulate();
        return effect;
    }
}
