using Google.Protobuf.WellKnownTypes;

namespace Zorpa;

/// <summary>The server's time, which no device can set back, and timers by name that outlive scenes.</summary>
public static class TimeManager
{
    private const float TimerPeriod = 0.5f;
    private const long MillisecondsPerMinute = 60_000, MillisecondsPerHour = 3_600_000;

    internal static readonly TimeSpan Korea = TimeSpan.FromHours(9);

    private static State Current => Host.Current.Service<State>();

    /// <summary>In UTC, with no time zone attached.</summary>
    public static DateTime Now => DateTime.UnixEpoch.AddMilliseconds(NowUnixTimeMilliSeconds).WithoutZone();

    public static long NowUnixTimeMilliSeconds => DeviceTime + Current.DiffFromServer;

    private static long DeviceTime => Host.Current.Clock.UtcNow.UtcDateTime.ToTimeStamp();

    /// <summary>Takes over the time that a reply carries; a reply without one changes nothing.</summary>
    public static void SetServerTime(Timestamp? timeStamp)
    {
        if (timeStamp is null) return;
        Current.DiffFromServer = timeStamp.Seconds * 1000 - DeviceTime;
    }

    /// <summary>The time in Korea, by which events are announced.</summary>
    public static DateTime ToKST(Timestamp timeStamp) => (timeStamp.ToDateTime() + Korea).WithoutZone();

    /// <summary>Calls every half second until the key is removed. A key that is set again starts anew.</summary>
    public static void SetTimer(string key, Action callback) => Current.Timer.TimerStart(key, TimerPeriod, callback);

    public static void RemoveTime(string key) => Current.RunningTimer?.Stop(key);

    public static void RemoveAllTimer() => Current.RunningTimer?.StopAll();

    /// <summary>0 for an item that the player doesn't have.</summary>
    public static long GetTimeItemExpiredTime(string itemId) => AppDirector.Player?.Inventory.GetExpiredTime(itemId) ?? 0;

    public static bool IsTimeItemEnabled(string itemId) => RemainingOf(itemId) > 0;

    /// <summary>Minutes and seconds in the last hour, hours and minutes before.</summary>
    public static string GetRemainItemTime(string itemId)
    {
        var remaining = RemainingOf(itemId);
        // A full hour is still shown in minutes, for a second.
        if (remaining >= MillisecondsPerHour + 1000)
            return TwoParts(remaining / MillisecondsPerHour, remaining / MillisecondsPerMinute % 60);
        var seconds = Math.Max(remaining, 0) / 1000;
        return TwoParts(seconds / 60, seconds % 60);
    }

    /// <summary>How long something is still on, in its two largest units.</summary>
    public static string TextOf(TimeSpan left) =>
        left <= TimeSpan.Zero ? "- -"
        : left.TotalDays >= 1 ? $"{left.Days:00}d {left.Hours:00}h"
        : left.TotalHours >= 1 ? $"{left.Hours:00}h {left.Minutes:00}m"
        : $"{left.Minutes:00}m {left.Seconds:00}s";

    internal static string TwoParts(long first, long second) => StringHelper.Format("{0:D2}:{1:D2}", first, second);

    private static long RemainingOf(string itemId) => GetTimeItemExpiredTime(itemId) - NowUnixTimeMilliSeconds;

    private static DateTime WithoutZone(this DateTime time) => DateTime.SpecifyKind(time, DateTimeKind.Unspecified);

    private sealed class State
    {
        private Timer? _timer;

        /// <summary>Milliseconds that the server's clock is ahead of the device's.</summary>
        public long DiffFromServer { get; set; }

        public Timer? RunningTimer => _timer.Exists() ? _timer : null;

        public Timer Timer
        {
            get
            {
                if (RunningTimer is { } running) return running;
                _timer = new SceneObject("TimerHandler").Add<Timer>();
                Host.Current.Scenes.Keep(_timer.Object);
                return _timer;
            }
        }
    }
}
