namespace Zorpa.Engine;

/// <summary>Time that passes only when a host steps: for running without a window, as fast as the machine can.</summary>
public sealed class SteppedTime : TimeProvider
{
    private static readonly DateTimeOffset Begin = new(2030, 1, 1, 9, 0, 0, TimeSpan.Zero);
    private long _ticks;

    public override long TimestampFrequency => TimeSpan.TicksPerSecond;
    public override long GetTimestamp() => Interlocked.Read(ref _ticks);
    public override DateTimeOffset GetUtcNow() => Begin.AddTicks(GetTimestamp());

    public void Pass(TimeSpan time) => Interlocked.Add(ref _ticks, time.Ticks);
}
