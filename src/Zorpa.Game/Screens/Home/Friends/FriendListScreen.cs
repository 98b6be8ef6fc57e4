using PB.Friend;

namespace Zorpa;

/// <summary>
/// Friends by how far they are. They arrive in pages, the first one with the player in its middle. Each friend can be sent or
/// asked for a churro once a day, and all together so often.
/// </summary>
public abstract class FriendListScreen : BaseUI
{
    [Authored] private Text _bottomText = null!;
    [Authored] private Button _inviteFriendsButton = null!;
    [Authored] private SceneObject _inviteEventTag = null!;
    [Authored] private SceneObject _warningNoFriends = null!;
    [Authored] private SceneObject _churrosCountArea = null!;
    [Authored] private Text _churrosCountText = null!;

    protected static Social Social => AppDirector.Player!.Social;

    protected FriendRanking Ranking { get; private set; } = new();

    /// <summary>In the order of the list.</summary>
    protected List<Social.FriendData> Friends { get; private set; } = [];

    /// <summary>Where the pages come from.</summary>
    protected abstract CipherString Source { get; }

    /// <summary>A day allows so many churros.</summary>
    protected abstract int DailyLimit { get; }

    /// <summary>So many churros were sent or asked for today.</summary>
    protected abstract int Used { get; set; }

    /// <summary>What a day allows, in words.</summary>
    protected abstract string LimitDescription { get; }

    /// <summary>What is left of today.</summary>
    protected abstract string CountDescription { get; }

    /// <summary>Friends whom the player chose in Facebook's own dialogue; others have a screen for that.</summary>
    public void OnClickInviteButton()
    {
        SoundManager.PlaySfx("ui_click_friends");
        if (OstrelManager.SocialType == Sdk.AuthProvider.AuthProviderFACEBOOK) FacebookInvitation.Ask();
        else OpenInvitations();
    }

    internal void OnSuccessGetFriendsFromServer(PBGetUsersRankListResponse page)
    {
        if (!IsActive) return;
        SetUsed(page.ChurrosUsed);
        Ranking.Add(page);
        foreach (var info in page.List) Keep(info);
        var friends = Arrange(Social.FriendList.Values.OrderBy(friend => friend.Rank));
        _warningNoFriends.IsActive = friends.All(friend => friend.IsMe);
        if (_warningNoFriends.IsActive) return;
        ShowFriends(friends);
        Friends = friends;
    }

    protected override void OnInit() => _inviteFriendsButton.Clicked += OnClickInviteButton;

    protected override void OnShow()
    {
        (Ranking, Friends) = (new FriendRanking(), []);
        Social.FriendList.Clear();
        _bottomText.Value = Localizator.ToLocalString(LimitDescription, $"{DailyLimit}");
        _warningNoFriends.IsActive = _churrosCountArea.IsActive = false;
        _inviteEventTag.IsActive = EventManager.HasInviteEvent;
        _inviteFriendsButton.Object.IsActive = Config.INVITE_ON_OFF && OstrelManager.SocialType != Sdk.AuthProvider.AuthProviderFACEBOOK;
        HomeDataInitializer.UpdatePlayerRank(() => Load(FriendRanking.Around(Social.RankInfo?.Rank ?? 0)));
    }

    protected abstract void OpenInvitations();

    /// <summary>What the mark of a friend means depends on the list.</summary>
    protected abstract void Keep(PBGetUserRankInfoResponse info);

    protected abstract List<Social.FriendData> Arrange(IEnumerable<Social.FriendData> ranking);

    /// <summary>The first time, or after another page has arrived. Then the player goes on looking at the same rows.</summary>
    protected abstract void ShowFriends(List<Social.FriendData> friends);

    /// <param name="page">Null for none.</param>
    protected void Load((int Offset, int Count)? page)
    {
        if (page is not var (offset, count)) return;
        Server.Request<PBGetUsersRankListResponse>(
            Source, OnSuccessGetFriendsFromServer, $"uid={User.UID}&offset={offset}&count={count}");
    }

    protected void SetUsed(int used)
    {
        Used = used;
        SetChurrosCount(DailyLimit - used);
    }

    protected void SetChurrosCount(int current)
    {
        _churrosCountArea.IsActive = true;
        _churrosCountText.Value = Localizator.ToLocalString(CountDescription, $"{Math.Max(current, 0)}", $"{DailyLimit}");
        _churrosCountArea.Area!.Rebuild();
    }

    /// <summary>Null while the friend is out of sight: the row that was touched may show somebody else by now.</summary>
    protected FriendRow? RowOf(Social.FriendData friend) => Object.FindAll<FriendRow>().Find(row => row.Friend == friend);
}
