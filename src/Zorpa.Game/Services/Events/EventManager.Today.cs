/*
 * Remembers in the preferences, for the list of events and for each popup by its event number,
 * whether it may open by itself. Closing stores a flag together with the day, and the flag holds
 * only while that day is the current one. Asking can also write, as it lifts a flag from another
 * day.
 */
using PB.Event;

namespace Zorpa;

// What the player doesn't want to see by itself again today.
public static partial class EventManager
{
    private const string EventList = "EventList";

    public static bool IsEventListTodayAutoShow => OpensToday(EventList);

    public static void EventListTodayAutoShowOpen() => OpenToday(EventList, true);

    public static void EventListTodayAutoShowClose() => OpenToday(EventList, false);

    public static bool IsEventPopupTodayAutoShow(PBPopupEventMaster popup) => OpensToday(NameOf(popup));

    public static void EventPopupTodayAutoShowOpen(PBPopupEventMaster popup) => OpenToday(NameOf(popup), true);

    public static void EventPopupTodayAutoShowClose(PBPopupEventMaster popup) => OpenToday(NameOf(popup), false);

    private static string NameOf(PBPopupEventMaster popup) => $"EventPopup_{popup.EventMaster.EventNo}";

    /// <summary>Only the day of the month is stored.</summary>
    private static bool OpensToday(string screen)
    {
        var preferences = Host.Current.Preferences;
        // Closed on the 12th, a screen stays closed that day; on the 13th the days differ, the
        // flag goes back to 0 and the answer is true.
        if (preferences.Number($"TodayAutoShowDay_{screen}") != TimeManager.Now.Day) OpenToday(screen, true);
        return preferences.Number($"IsTodayAutoShow_{screen}") == 0;
    }

    private static void OpenToday(string screen, bool isOpening)
    {
        var preferences = Host.Current.Preferences;
        preferences.Set($"IsTodayAutoShow_{screen}", isOpening ? 0 : 1);
        if (!isOpening) preferences.Set($"TodayAutoShowDay_{screen}", TimeManager.Now.Day);
    }
}
