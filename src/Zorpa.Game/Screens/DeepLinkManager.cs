using Zorpa.Sdk;

namespace Zorpa;

/// <summary>Opens the part of the town that a link names: "zorpa://Gacha", or only "gacha".</summary>
public static class DeepLinkManager
{
    private const string Scheme = "://";

    /// <summary>Where links can lead.</summary>
    private static readonly Dictionary<string, Action> Menus = new(StringComparer.OrdinalIgnoreCase)
    {
        ["ChurrosShop"] = () => UIManager.ShowUI<HomeShop>()?.SetChurrosUI(),
        ["RubyShop"] = () => UIManager.ShowUI<HomeShop>()?.SetRubyUI(),
        ["CoinShop"] = () => UIManager.ShowUI<HomeShop>()?.SetCoinUI(),
        ["ReadyPopup"] = Play,
        ["CharacterMenu"] = () => UIManager.ShowUI<HomeCharacterList>(),
        ["FriendInvite"] = InviteFriends,
        ["LoginEvent"] = () => UIManager.ShowUI<AttendEvent>()?.ShowFromDeepLink(),
        ["Album"] = () => UIManager.ShowUI<HomePhotoAlbumPopup>(),
        ["FriendList"] = ShowFriends,
        ["Gacha"] = () => UIManager.ShowUI<HomeGacha>(),
    };

    /// <summary>Whatever is open closes first. A link that names nothing here changes nothing, which false tells.</summary>
    public static bool RunDeepLink(string link)
    {
        Debug.Log($"DeepLink: {link}");
        if (!Menus.TryGetValue(NameIn(link), out var open)) return false;
        Leave(open);
        return true;
    }

    /// <summary>The same for the number of an event, as long as that is on.</summary>
    public static void OpenEvent(string link)
    {
        if (!int.TryParse(NameIn(link), out var eventNo) || WayTo(eventNo) is not { } open) return;
        BaseSideButton.CountAsSeen(eventNo);
        Leave(open);
    }

    private static Action? WayTo(int eventNo) =>
        EventManager.GetGoStopEventMaster(eventNo) is { } ladder ? () => GoStopEventButton.ShowGoStopEventPopup(ladder)
        : EventManager.GetStampEvent(eventNo) is not null ? StampEventButton.ShowStampEventPopup
        : EventManager.GetLimitedRewardEventMaster(eventNo) is { } limited ? () => LimitedRewardEventButton.ShowLimitedRewardPopup(limited)
        : EventManager.GetAchievementEventMaster(eventNo) is { } feats ? () => UIManager.ShowUI<AchievementListPopup>()?.SetData(feats)
        : EventManager.GetJewelBoxEventMaster(eventNo) is { } boxes ? () => JewelBoxEventButton.ShowJewelBoxEvent(boxes)
        : null;

    private static string NameIn(string link)
    {
        var start = link.IndexOf(Scheme, StringComparison.Ordinal);
        return start < 0 ? link : link[(start + Scheme.Length)..];
    }

    /// <summary>What was about to open by itself doesn't get in the way.</summary>
    private static void Leave(Action open)
    {
        EventManager.ClearPopupEventQueue();
        UIManager.CloseAll();
        UIManager.LoadDefaultHomeUI();
        open();
    }

    /// <summary>Who has won all stages finds challenges.</summary>
    private static void Play()
    {
        if (StageManager.IsClearedAllNormalStage && UIManager.GetUI<HomeBtnStage>() is { } button) button.OpenChallenges();
        else WayToStage.Open();
    }

    private static void InviteFriends()
    {
        if (!OstrelManager.IsSocialAccounts) MigrationDialogue.Offer();
        else if (OstrelManager.SocialType == AuthProvider.AuthProviderFACEBOOK) FacebookInvitation.Ask();
        else UIManager.ShowUI<HomeInviteFriends>();
    }

    private static void ShowFriends()
    {
        if (OstrelManager.IsSocialAccounts) UIManager.ShowUI<HomeFriends>();
        else MigrationDialogue.Offer();
    }
}
