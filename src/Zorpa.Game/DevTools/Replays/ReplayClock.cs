namespace Zorpa;

/// <summary>
/// Where a game stands: in which phase since its start, and how many seconds of game time in it. Each phase gets dice of its
/// own, so that whatever rolled them before, for a blink or a spark, changes nothing that follows.
/// </summary>
public sealed class ReplayClock(int seed)
{
    private readonly Random _seeds = new(seed);
    private double _begin;

    /// <summary>Counted from 1, those of skills too.</summary>
    public int Phase { get; private set; }

    /// <summary>Counted from 1; 0 before the first.</summary>
    public int Turn { get; private set; }

    public double Seconds => Host.Current.Clock.GameTime - _begin;

    public void NextPhase()
    {
        Phase++;
        if (Game.Cycle is { CurrentCycleName: nameof(MainGameManager.Ready) } cycle && cycle.IsGameCycle()) Turn++;
        _begin = Host.Current.Clock.GameTime;
        Host.Current.Random = new Random(_seeds.Next());
    }
}
