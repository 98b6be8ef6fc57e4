namespace Zorpa;

/// <summary>
/// Time stamps: milliseconds since the beginning of 1970 by the same clock. A local time is counted from the local
/// 1970, so it never passes through a time zone.
/// </summary>
public static class DateTimeExtension
{
    public static long ToTimeStamp(this DateTime time) => (long)Math.Round((time - BeginFor(time)).TotalMilliseconds);

    /// <summary>Of the given time only its kind matters.</summary>
    public static DateTime ToDateTime(this DateTime time, long timeStamp) => BeginFor(time).AddMilliseconds(timeStamp);

    private static DateTime BeginFor(DateTime time) => new(1970, 1, 1, 0, 0, 0, time.Kind);
}
