/*
 * Stands still until PassMinutes is called; a negative number turns the clock back.
 */
namespace Zorpa.Backend.Tests;

internal sealed class MovableTime : TimeProvider
{
    private DateTimeOffset _now = new(2030, 5, 1, 12, 0, 0, TimeSpan.Zero);

    public override DateTimeOffset GetUtcNow() => _now;

    public void PassMinutes(double minutes) => _now += TimeSpan.FromMinutes(minutes);
}
