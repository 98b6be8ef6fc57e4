namespace Zorpa;

// Whether the list of events has something that the player hasn't seen there.
public static partial class EventManager
{
    private const string SeenNotices = "NotiveNew";

    /// <summary>After the number of each event.</summary>
    private const char Seam = '_';

    public static bool IsNoticeNew
    {
        get
        {
            var current = CurrentNotices();
            // What has ended and comes again is new again.
            var seen = ReadNotices().Intersect(current).ToList();
            WriteNotices(seen);
            return current.Count > seen.Count;
        }
    }

    /// <summary>The player looks at the list now.</summary>
    public static void SaveNoticeNew()
    {
        WriteNotices(CurrentNotices());
        UpdateEventBadges();
    }

    private static List<string> CurrentNotices() => [.. GetAllSmallBannerEvents().Select(popup => $"{popup.EventMaster.EventNo}").Distinct()];

    private static string[] ReadNotices() => Host.Current.Preferences.Text(SeenNotices).Split(Seam, StringSplitOptions.RemoveEmptyEntries);

    private static void WriteNotices(IEnumerable<string> eventNos) =>
        Host.Current.Preferences.Set(SeenNotices, string.Concat(eventNos.Select(eventNo => $"{eventNo}{Seam}")));
}
