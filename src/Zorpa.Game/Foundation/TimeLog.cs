/*
 * Notes a begin and an end time for each tag in a service of the current host, and works out the
 * difference only when asked. Begin and End each overwrite just their own time, and nothing
 * removes a tag.
 */
using System.Globalization;

namespace Zorpa;

/// <summary>Stopwatches by tag.</summary>
public static class TimeLog
{
    private static Times Noted => Host.Current.Service<Times>();

    public static void Begin(string tag) => Noted.Begins[tag] = DateTimeHelper.GetDateTime();

    public static void End(string tag) => Noted.Ends[tag] = DateTimeHelper.GetDateTime();

    /// <summary>0 as long as one of the two is missing.</summary>
    public static double GetElpasedSeconds(string tag) => Find(tag) is { } times ? (times.End - times.Begin).TotalSeconds : 0;

    /// <summary>
    /// A begin at 10:00:00.000 and an end at 10:00:01.500 give elapsed=1.500, with a point in every
    /// culture.
    /// </summary>
    public static string GetLog(string tag) => Find(tag) is { } times
        ? string.Format(
            CultureInfo.InvariantCulture,
            "{0}\nelapsed={1:F3}\nbegin={2:HH:mm:ss.fff}\nend={3:HH:mm:ss.fff}",
            tag, (times.End - times.Begin).TotalSeconds, times.Begin, times.End)
        : "";

    /// <summary>
    /// Null unless both times are there.
    /// </summary>
    private static (DateTime Begin, DateTime End)? Find(string tag) =>
        Noted.Begins.TryGetValue(tag, out var begin) && Noted.Ends.TryGetValue(tag, out var end) ? (begin, end) : null;

    private sealed class Times
    {
        public Dictionary<string, DateTime> Begins { get; } = [];
        public Dictionary<string, DateTime> Ends { get; } = [];
    }
}
