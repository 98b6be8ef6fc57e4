using PB.Enum;
using PB.Event;

namespace Zorpa;

// Which announcements and offers open by themselves, and when. Each does once while the game runs, and not on a day on which the
// player has had enough of it.
public static partial class EventManager
{
    /// <summary>What still has something to tell, to give or to sell.</summary>
    public static IEnumerable<PBPopupEventMaster> GetValidPopupEvents() => EventInfo?.PopupEvent?.Event.Where(IsValidPopupEvent) ?? [];

    public static bool IsValidPopupEvent(PBPopupEventMaster popup) => popup.IsValid(Current.RewardedPopups, Current.SalesPurchases);

    /// <summary>The player took what came with it.</summary>
    public static void AddRewardedEvent(int eventNo) => Current.RewardedPopups.Add(eventNo);

    public static bool IsRewardedEvent(int eventNo) => Current.RewardedPopups.Contains(eventNo);

    /// <summary>What the list of events shows, the newest first.</summary>
    public static List<PBPopupEventMaster> GetAllSmallBannerEvents() =>
        [.. GetValidPopupEvents().Where(popup => popup.HasSmallBanner()).NewestFirst()];

    /// <summary>Opens what belongs to this moment, one after the other. False when nothing is in the player's way now.</summary>
    public static bool CheckEventPopup(EventPopupCheckTiming timing)
    {
        if (timing == EventPopupCheckTiming.None) return false;
        var placements = PlacementsOf(timing);
        var popups = GetValidPopupEvents()
            .Where(popup => placements.Contains(popup.Placement) && !Current.ShownPopups.Contains(popup.EventMaster.EventNo)
                && !Current.WaitingPopups.Contains(popup) && IsEventPopupTodayAutoShow(popup))
            .OrderBy(popup => popup.DisplayOrder).ToList();
        foreach (var popup in popups) EnqueuePopupEvent(popup);
        UIManager.ShowEventPopup();
        return popups.Count > 0 && UIManager.IsShowEventPopup;
    }

    /// <summary>The next popup of its kind that waits for its screen; null for none.</summary>
    public static PBPopupEventMaster? GetCurrentEventPopup(PBPopupType type)
    {
        var next = Current.WaitingPopups.Find(popup => popup.PopupType == type);
        if (next is not null) Current.WaitingPopups.Remove(next);
        return next;
    }

    /// <summary>The player has gone elsewhere.</summary>
    public static void ClearPopupEventQueue()
    {
        Current.WaitingPopups.Clear();
        UIManager.ClearEventPopupQueue();
    }

    public static void OnShowEventPopup(int eventNo) => Current.ShownPopups.Add(eventNo);

    public static void OnShowEventList() => Current.IsEventListShown = true;

    /// <summary>What running events have to tell a player who comes home: first what they give, then what is on, then what is for sale.</summary>
    public static void ShowEventUI()
    {
        UIManager.GetUI<HomeHeartButton>()?.Invalidate();
        if (!TownGates.CanNewsOpen) return;
        UpdateEventIcons();
        UpdateEventBadges();
        UpdateAttendEventPopup();
        UpdateEventListPopup();
        CheckEventPopup(EventPopupCheckTiming.Home);
    }

    private static PBPopupEventPlacementType[] PlacementsOf(EventPopupCheckTiming timing) => timing switch
    {
        EventPopupCheckTiming.Home => [PBPopupEventPlacementType.Home],
        EventPopupCheckTiming.GameReady => [PBPopupEventPlacementType.GameReady],
        EventPopupCheckTiming.CharacterMenu => [PBPopupEventPlacementType.CharacterMenu],
        EventPopupCheckTiming.CoinShop => [PBPopupEventPlacementType.CoinShop, PBPopupEventPlacementType.Shop],
        EventPopupCheckTiming.ChurrosShop => [PBPopupEventPlacementType.ChurrosShop, PBPopupEventPlacementType.Shop],
        EventPopupCheckTiming.RubyShop => [PBPopupEventPlacementType.RubyShop, PBPopupEventPlacementType.Shop],
        EventPopupCheckTiming.ContinueClose => [PBPopupEventPlacementType.Continue],
        _ => [],
    };

    private static void EnqueuePopupEvent(PBPopupEventMaster popup)
    {
        Current.WaitingPopups.Add(popup);
        if (popup.PopupType == PBPopupType.PopupSales) UIManager.EnqueueEventPopup<HomeSalesPopup>();
        else UIManager.EnqueueEventPopup<HomeEventList>();
    }

    private static void UpdateEventListPopup()
    {
        if (!Current.IsEventListShown && IsEventListTodayAutoShow && GetAllSmallBannerEvents() is not []) UIManager.EnqueueEventPopup<HomeEventList>();
    }
}
