using PB.Event;

namespace Zorpa;

// Presents for coming back each day. The server counts the days; here it is remembered which ones the player hasn't seen yet.
public static partial class EventManager
{
    /// <summary>The present of a new day is shown when the player comes home, also if that is only the next time.</summary>
    public static void InitializeAttendance()
    {
        EventPictures.Attendance.Renew(AttendanceEvents.Select(GetAttendanceImageUrl));
        foreach (var record in UserEventInfo?.UserAttendanceEvent ?? [])
            if (record.RewardChecked) Host.Current.Preferences.Set(AttendedKeyOf(record.EventNo), 1);
    }

    /// <summary>Each day that wasn't seen yet opens its board.</summary>
    public static void UpdateAttendEventPopup()
    {
        Current.AttendedEvents.Clear();
        foreach (var master in AttendanceEvents)
        {
            if (DaysIn(master) is not { } info || !IsAttendanceNew(info)) continue;
            Current.AttendedEvents.Enqueue(info);
            UIManager.EnqueueEventPopup<AttendEvent>();
        }
    }

    /// <summary>What the next board shows, which counts as seen then. Null for none.</summary>
    public static AttendEventInfo? DequeueAttendanceEventInfo()
    {
        if (!Current.AttendedEvents.TryDequeue(out var info)) return null;
        Host.Current.Preferences.Remove(AttendedKeyOf(info.EventInfo.EventMaster.EventNo));
        return info;
    }

    /// <summary>For whoever only wants to look.</summary>
    public static AttendEventInfo? GetFirstAttendEvent() => AttendanceEvents.Select(DaysIn).FirstOrDefault();

    /// <summary>In the player's language. Empty when it has none.</summary>
    public static string GetAttendanceImageUrl(PBAttendanceEventMaster master) => master.EventMaster?.ImageUrl(Setting.Language) ?? "";

    private static IEnumerable<PBAttendanceEventMaster> AttendanceEvents => EventInfo?.AttendanceEvent?.Event ?? [];

    private static bool IsAttendanceNew(AttendEventInfo info) =>
        info.UserEventInfo is { } record && Host.Current.Preferences.Number(AttendedKeyOf(record.EventNo)) > 0;

    private static string AttendedKeyOf(int eventNo) => $"HOME_ATTENDED{eventNo}";

    private static AttendEventInfo? DaysIn(PBAttendanceEventMaster master) => master.EventMaster is { } header
        ? new AttendEventInfo(master, UserEventInfo?.UserAttendanceEvent.Record(header.EventNo))
        : null;
}
