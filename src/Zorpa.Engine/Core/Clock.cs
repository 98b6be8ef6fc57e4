namespace Zorpa.Engine;

/// <summary>The time of a host. Only the host moves it.</summary>
public sealed class Clock
{
    public const int StepsPerSecond = 60;
    public const float StepSeconds = 1f / StepsPerSecond;

    /// <summary>Counts as passed, so that sums of 1/60 end in the step that people would count.</summary>
    internal const float HalfStep = StepSeconds / 2;

    /// <summary>More steps than this from one picture to the next are too many to follow.</summary>
    private const int MostBetweenPictures = 2;

    private readonly TimeProvider _provider;
    private readonly long _start;

    /// <summary>The step that players saw last; null where there is no window.</summary>
    private long? _seen;

    internal Clock(TimeProvider provider)
    {
        _provider = provider;
        _start = provider.GetTimestamp();
    }

    /// <summary>Number of the running step, from 1.</summary>
    public long Step { get; private set; }

    /// <summary>Seconds of the game, which follow <see cref="Scale"/>.</summary>
    public double GameTime { get; private set; }

    /// <summary>Seconds since the host began, whatever the game does.</summary>
    public double RealTime { get; private set; }

    /// <summary>1 is normal, 0 freezes the game.</summary>
    public float Scale { get; set; } = 1;

    /// <summary>
    /// How many steps a window makes in the time of one. Unlike a larger <see cref="Scale"/> it brings the very same game, only
    /// sooner.
    /// </summary>
    public int Haste { get; set; } = 1;

    /// <summary>Game seconds of one step.</summary>
    public float Delta => StepSeconds * Scale;

    public DateTimeOffset UtcNow => _provider.GetUtcNow();

    internal void Advance()
    {
        Step++;
        GameTime += Delta;
        RealTime = _provider.GetElapsedTime(_start).TotalSeconds;
    }

    /// <summary>
    /// The seconds that motions go by. In real time they count steps instead of asking the wall clock:
    /// that runs evenly, and a popup that opens while the machine is busy is still seen opening.
    /// </summary>
    internal double Now(bool isRealTime) => isRealTime ? Step * (double)StepSeconds : GameTime;

    /// <summary>A window calls it when it has shown a picture.</summary>
    internal void Seen() => _seen = Step;

    /// <summary>
    /// Whether this step passes without the players: no picture has shown yet what began in a certain step, or the last one
    /// took long and the game makes up for it.
    /// </summary>
    internal bool IsMissed(long begun) => Step > begun && _seen is { } seen && (seen < begun || Step - seen > MostBetweenPictures);

    internal bool HasPassed(double since, double seconds, double now) => now - since >= seconds - HalfStep;
}
