namespace Zorpa.Backend;

/// <summary>Days as the game counts them: in Korea, and from early in the morning.</summary>
internal static class GameDay
{
    public static readonly TimeSpan Reset = TimeSpan.FromHours(4);

    private static readonly TimeSpan Korea = TimeSpan.FromHours(9);

    public static DateOnly Of(DateTimeOffset time) => DateOnly.FromDateTime(time.UtcDateTime + Korea - Reset);

    public static DateTimeOffset Start(DateOnly day) => new(day.ToDateTime(default) - Korea + Reset, TimeSpan.Zero);
}
