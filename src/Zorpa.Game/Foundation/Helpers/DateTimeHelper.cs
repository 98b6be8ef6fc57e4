namespace Zorpa;

/// <summary>The clock on the player's wall.</summary>
public static class DateTimeHelper
{
    public static DateTime GetDateTime() => Host.Current.Clock.UtcNow.LocalDateTime;

    public static long GetTimeStamp() => GetDateTime().ToTimeStamp();

    public static long DateTimeToTimeStamp(DateTime time) => time.ToTimeStamp();

    public static DateTime TimeStampToDateTime(long timeStamp) => new DateTime(0, DateTimeKind.Local).ToDateTime(timeStamp);

    /// <summary>Hours, minutes and seconds; whole days are not shown.</summary>
    public static string SecondToTimeSpanString(double seconds)
    {
        var time = TimeSpan.FromSeconds(seconds);
        return StringHelper.Format("{0:0}:{1:00}:{2:00}", time.Hours, time.Minutes, time.Seconds);
    }
}
