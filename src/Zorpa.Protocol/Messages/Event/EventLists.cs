using PB.Enum;

namespace PB.Event;

/// <summary>Looking things up in the lists of events.</summary>
public static class EventLists
{
    public static T? Master<T>(this IEnumerable<T> events, int eventNo) where T : class, IEventMaster =>
        events.FirstOrDefault(master => master.EventMaster?.EventNo == eventNo);

    public static T? Record<T>(this IEnumerable<T> records, int eventNo) where T : class, IEventRecord =>
        records.FirstOrDefault(record => record.EventNo == eventNo);

    public static T? Step<T>(this IEnumerable<T> steps, int seq) where T : class, IEventStep =>
        steps.FirstOrDefault(step => step.Seq == seq);

    /// <summary>Language codes come in upper case, the player's setting in lower case.</summary>
    public static T? In<T>(this IEnumerable<T> entries, string language) where T : class, ILocalized =>
        entries.FirstOrDefault(entry => entry.Lang.Equals(language, StringComparison.OrdinalIgnoreCase));

    public static bool HasHomeIcon(this IHomeEvent running) => running.HomeIconType != PBHomeIconType.HomeIconNone;

    /// <summary>The order of the home's buttons and banners; of equal starts the highest number comes first.</summary>
    public static IOrderedEnumerable<T> NewestFirst<T>(this IEnumerable<T> events) where T : IEventMaster => events
        .OrderByDescending(master => master.EventMaster?.StartDate?.Seconds ?? 0)
        .ThenByDescending(master => master.EventMaster?.EventNo ?? 0);
}
