namespace Zorpa.Engine;

/// <summary>The time of a host. Only the host moves it.</summary>
public sealed class Clock
{
    public const int StepsPerSecond = 60;
    public const float StepSeconds = 1f / StepsPerSecond;

    /// <summary>Counts as passed, so that sums of 1/60 end in the step that people would count.</summary>
    internal const float HalfStep = StepSeconds / 2;

    private readonly TimeProvider _provider;
    private readonly long _start;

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

    internal bool HasPassed(double since, double seconds, double now) => now - since >= seconds - HalfStep;
}
