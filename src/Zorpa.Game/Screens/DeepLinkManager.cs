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
        ["ReadyPopup"] = () => WayToStage.Open(),
        ["CharacterMenu"] = () => UIManager.ShowUI<HomeCharacterList>(),
        ["FriendInvite"] = InviteFriends,
        ["LoginEvent"] = () => UIManager.ShowUI<AttendEvent>()?.ShowFromDeepLink(),
        ["Album"] = () => UIManager.ShowUI<HomePhotoAlbumPopup>(),
        ["FriendList"] = ShowFriends,
        ["Gacha"] = () => UIManager.ShowUI<HomeGacha>(),
    };

    /// <summary>Whatever is open closes first. A link that names nothing here changes nothing.</summary>
    public static void RunDeepLink(string link)
    {
        Debug.Log($"DeepLink: {link}");
        var start = link.IndexOf(Scheme, StringComparison.Ordinal);
        if (!Menus.TryGetValue(start < 0 ? link : link[(start + Scheme.Length)..], out var open)) return;
        UIManager.CloseAll();
        UIManager.LoadDefaultHomeUI();
        open();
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
