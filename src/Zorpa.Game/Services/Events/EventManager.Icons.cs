/*
 * Rebuilds the event buttons at both sides of the town and passes on the signal that badges are
 * out of date. Each side is cleared first and then filled from the content held now, so calling it
 * again replaces buttons whose events have ended. Both sides choose through the same filter and
 * order, then cut the list to their limit. Badges aren't part of that: ShowEventUI asks for icons
 * and badges one after the other.
 */
using PB.Enum;
using PB.Event;

namespace Zorpa;

// Which events have a picture at the sides of the town, and who marks them. Those that began last come first.
public static partial class EventManager
{
    /// <summary>
    /// Each limit holds for all kinds of a side together. With six popups to show, the newest four
    /// get buttons, be they sales or not.
    /// </summary>
    private const int PopupIconCount = 4, LeftIconCount = 3;

    /// <summary>Whoever shows a badge of events looks again.</summary>
    public static event Action? BadgesChanged
    {
        add => Current.BadgesChanged += value;
        remove => Current.BadgesChanged -= value;
    }

    /// <summary>On the buttons and counters around the town.</summary>
    public static void UpdateEventBadges() => Current.BadgesChanged?.Invoke();

    public static void UpdateEventIcons()
    {
        UpdateSalesPopupEventIcon();
        UpdateLeftEventIcons();
    }

    /// <summary>Offers and announcements.</summary>
    private static void UpdateSalesPopupEventIcon()
    {
        UIManager.ClearSideButton<HomeSalesButton>();
        UIManager.ClearSideButton<HomeEventButton>();
        foreach (var popup in Shown(GetValidPopupEvents()).Take(PopupIconCount))
            if (popup.PopupType == PBPopupType.PopupSales) UIManager.AttachSideButton<HomeSalesButton>()?.SetData(popup);
            else UIManager.AttachSideButton<HomeEventButton>()?.SetData(popup);
    }

    /// <summary>Events with a screen of their own.</summary>
    private static void UpdateLeftEventIcons()
    {
        UIManager.ClearSideButton<GoStopEventButton>();
        UIManager.ClearSideButton<AchievementEventButton>();
        UIManager.ClearSideButton<JewelBoxEventButton>();
        UIManager.ClearSideButton<LimitedRewardEventButton>();
        UIManager.ClearSideButton<StampEventButton>();
        // Comes after the clearing, so that without content no old icon stays.
        if (EventInfo is not { } content) return;
        // One list for all five kinds, so that they compete by age for the same three places.
        IEnumerable<IHomeEvent> events =
        [
            .. content.GostopEvent?.Event ?? [],
            .. content.AchievementEvent?.Event ?? [],
            .. content.JewelBoxEvent?.Event ?? [],
            .. content.LimitRewardEvent?.Event ?? [],
            .. content.StampEvent?.Event ?? [],
        ];
        foreach (var running in Shown(events).Take(LeftIconCount)) AttachIcon(running);
    }

    private static void AttachIcon(IHomeEvent running)
    {
        // A further kind needs its clearing and its entry in the list above as well as a case
        // here. Without the case it would use up a place and show nothing.
        switch (running)
        {
            case PBGostopEventMaster ladder: UIManager.AttachSideButton<GoStopEventButton>()?.SetData(ladder); break;
            case PBAchievementEventMaster feats: UIManager.AttachSideButton<AchievementEventButton>()?.SetData(feats); break;
            case PBJewelBoxEventMaster boxes: UIManager.AttachSideButton<JewelBoxEventButton>()?.SetData(boxes); break;
            case PBLimitRewardEventMaster limited: UIManager.AttachSideButton<LimitedRewardEventButton>()?.SetData(limited); break;
            case PBStampEventMaster card: UIManager.AttachSideButton<StampEventButton>()?.SetData(card); break;
        }
    }

    /// <summary>
    /// Filters before the callers cut the list, so an event without an icon takes no place from
    /// another.
    /// </summary>
    private static IEnumerable<T> Shown<T>(IEnumerable<T> events) where T : IHomeEvent =>
        events.Where(running => running.HasHomeIcon()).NewestFirst();
}
