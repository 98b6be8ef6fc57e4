using System.Globalization;

namespace Zorpa;

// Whether the list of events has something that the player hasn't seen there.
public static partial class EventManager
{
    private const string SeenNotices = "NotiveNew";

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
    public static void SaveNoticeNew() => WriteNotices(CurrentNotices());

    private static List<int> CurrentNotices() => [.. GetAllSmallBannerEvents().Select(popup => popup.EventMaster.EventNo).Distinct()];

    private static IEnumerable<int> ReadNotices() =>
        from part in Host.Current.Preferences.Text(SeenNotices).Split('_')
        where int.TryParse(part, CultureInfo.InvariantCulture, out _)
        select int.Parse(part, CultureInfo.InvariantCulture);

    private static void WriteNotices(List<int> eventNos) =>
        Host.Current.Preferences.Set(SeenNotices, string.Concat(eventNos.Select(eventNo => string.Create(CultureInfo.InvariantCulture, $"{eventNo}_"))));
}
