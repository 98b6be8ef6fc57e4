namespace Zorpa;

/// <summary>
/// Where a game stands: at which moment since its start, and how many seconds of game time after it. Each moment gets dice of
/// its own, so that whatever rolled them before, for a blink or a spark, changes nothing that follows.
/// </summary>
public sealed class ReplayClock(int seed)
{
    private readonly Random _seeds = new(seed);
    private double _begin;

    /// <summary>The begin of each phase is one, and whatever else the game calls so. Counted from 1.</summary>
    public int Moment { get; private set; }

    public double Seconds => Host.Current.Clock.GameTime - _begin;

    public void Next()
    {
        Moment++;
        _begin = Host.Current.Clock.GameTime;
        Host.Current.Random = new Random(_seeds.Next());
    }
}
