namespace Zorpa;

/// <summary>A stopwatch that follows the host's clock.</summary>
internal sealed class PlayTime
{
    private double _before;
    private double? _start;

    /// <summary>Whole ones; the rest is cut off.</summary>
    public int Seconds => (int)(_before + (Now - _start ?? 0));

    private static double Now => Host.Current.Clock.RealTime;

    public void Restart() => (_before, _start) = (0, Now);

    public void Start() => _start ??= Now;

    public void Stop()
    {
        _before += Now - _start ?? 0;
        _start = null;
    }
}
