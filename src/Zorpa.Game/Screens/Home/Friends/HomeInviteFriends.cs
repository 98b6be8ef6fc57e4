/*
 * Lists friends to invite, page by page, and sends the invitations. OnShow starts an empty
 * InvitePages and requests the first page; OnScrollEnd requests more until the pages are complete.
 * Each page goes through OnSuccessGetInviteFriendList, which updates the day's count, the list and
 * the event bar. A row calls Invite, whose success ends in OnInvited. Players of Facebook see
 * other texts and no count.
 */
using PB.Friend;
using Zorpa.Sdk;

namespace Zorpa;

/// <summary>Friends who don't play yet. Each can be invited, so many a day.</summary>
[Bundleable("Home_P_InviteFriends")]
public sealed partial class HomeInviteFriends : BaseViewController
{
    private const string OpenedKey = "HOME_FIRST_OPENED_INVITE_FRIEND";
    private const long AlreadyInvited = 2203;

    [Authored] private ScrollListLayoutGroup _scrollList = null!;
    [Authored] private SceneObject _warningNoFriends = null!;
    [Authored] private Text _warningNoFriendsText = null!;
    [Authored] private Button _warningNoFriendsVessaButton = null!;
    [Authored] private Button _warningNoFriendsFacebookButton = null!;
    [Authored] private SceneObject _inviteCountArea = null!;
    [Authored] private Text _inviteCountText = null!;
    [Authored] private Text _bottomText = null!;

    /// <summary>
    /// Made anew whenever the screen is shown. RequestPage compares the object itself to recognise
    /// late replies.
    /// </summary>
    private InvitePages _friends = new();

    /// <summary>
    /// Needs a player: while AppDirector.Player is null, each use throws.
    /// </summary>
    private static Social Social => AppDirector.Player!.Social;
    private static bool IsFacebook => OstrelManager.SocialType == AuthProvider.AuthProviderFACEBOOK;

    /// <summary>The server thinks that they would like the game.</summary>
    public static bool IsRecommended(string providerKey) =>
        Social.RecommendedInviteFriends.Exists(friend => friend.ProviderKey == providerKey);

    /// <summary>The last row has come into sight.</summary>
    public void OnScrollEnd()
    {
        if (OstrelManager.IsSocialAccounts && !_friends.AreComplete) RequestPage();
    }

    public void OnClickInviteVessaFriend()
    {
        SoundManager.PlayButtonGlobalDefault();
        StampService.Open(AppDirector.VESSAInviteFriendURL);
    }

    /// <summary>The player chooses friends in Facebook's own dialogue.</summary>
    public void OnClickInviteFacebookFriend()
    {
        SoundManager.PlayButtonGlobalDefault();
        FacebookInvitation.Ask();
    }

    /// <summary>How many friends the player can still invite today.</summary>
    public void SetInviteCount(int current)
    {
        // Facebook's own dialogue does the inviting there, so a count of what is left isn't shown.
        _inviteCountArea.IsActive = !IsFacebook;
        _inviteCountText.Value = Localizator.ToLocalString(
            "#ui_invite_friends_limit", $"{Math.Max(current, 0)}", $"{Config.FRIEND_INVITE_DAILY_LIMIT}");
    }

    /// <summary>Invites a friend of the list.</summary>
    internal void Invite(PBProfile friend, Action done)
    {
        // With a limit of 20, the twentieth invitation passes at 19 used; at 20 nothing is sent.
        if (Config.FRIEND_INVITE_DAILY_LIMIT - Social.Invite_Used < 1)
        {
            Dialogue.Show<BaseDialogue>(Dialogue.Message("#warning_invite_friends_limit"));
            return;
        }
        Server.Request<PBInviteResponse>(ServerAPI.INVITE_FRIEND, new PBInviteRequest { Inviter = { friend.ProviderKey } }, reply =>
        {
            if (!this.Exists()) return;
            // Must come before the callback, since the row reads this flag to choose its button.
            friend.IsReceived = true;
            done();
            OnInvited(reply);
        }, OnFailInviteFriend);
    }

    internal void OnSuccessGetInviteFriendList(PBNonPlayingFriendsResponse page)
    {
        // Even a page without friends carries the day's count, so this comes before the choice
        // between list and notice.
        SetUsed(page.Used);
        _friends.Add(page.Friendlist);
        if (_friends.AreEmpty) ShowNobody();
        else _scrollList.UpdateScrollView(_friends.Shown(Social.RecommendedInviteFriends, Config.RECOMMEND_FRIEND_MAX));
        // The bar needs both: progress in the reply and an event that counts for this kind of
        // account.
        if (page.InviteEventInfo is { } progress && HasEvent) UpdateEventData(progress.InviteCount);
    }

    protected override void OnInit()
    {
        SetHolder(_eventItemInfoHolder);
        _scrollList.OnScrollEnd = OnScrollEnd;
        _warningNoFriendsVessaButton.Clicked += OnClickInviteVessaFriend;
        _warningNoFriendsFacebookButton.Clicked += OnClickInviteFacebookFriend;
    }

    protected override void OnShow()
    {
        _friends = new InvitePages();
        // ShowNobody hides the list, and nothing else here would bring it back on the next visit.
        _scrollList.Object.IsActive = true;
        _scrollList.InitScrollView([]);
        // Both stay hidden until the first page tells the count and whether there is anybody to
        // show.
        _warningNoFriends.IsActive = _inviteCountArea.IsActive = false;
        _bottomText.Value = IsFacebook ? Localizator.ToLocalString("#ui_invite_friends_desc_fb1") : string.Join('\n',
            Localizator.ToLocalString("#ui_invite_friends_desc_vessa1", $"{Config.FRIEND_INVITE_DAILY_LIMIT}"),
            Localizator.ToLocalString("#ui_invite_friends_desc_vessa2", Config.FRIEND_INVITE_RESET_DAY));
        // Gives the list the height that leaves room for the event bar, or the full one without an
        // event.
        InitEventNotice();
        if (OstrelManager.IsSocialAccounts) RequestPage();
        if (OstrelManager.SocialType == AuthProvider.AuthProviderVESSA) TellOnceWhatFriendsSee();
    }

    protected override void OnClose()
    {
        base.OnClose();
        _scrollList.ResetLayoutGroup();
    }

    private static void TellOnceWhatFriendsSee()
    {
        var preferences = Host.Current.Preferences;
        // Zero means not told yet. The 1 stored below keeps the dialogue from coming again.
        if (preferences.Number(OpenedKey) != 0) return;
        Dialogue.Show<BaseDialogue>(Dialogue.Message("#ui_friends_desc_profile"));
        preferences.Set(OpenedKey, 1);
    }

    /// <summary>
    /// For a friend who was invited before, the text is the one that the tick in the row shows.
    /// </summary>
    private static void OnFailInviteFriend(long code) => Dialogue.Show<BaseDialogue>(Dialogue.Message(
        code == AlreadyInvited ? "#warning_invite_friends_done" : "#warning_invite_friends_fail"));

    /// <summary>A page that comes after the screen was closed belongs to a list that is no more.</summary>
    private void RequestPage()
    {
        // Kept for the comparison below. If the screen is closed and opened again before the
        // reply, IsActive is true once more, but _friends is another object and the old page is
        // dropped.
        var friends = _friends;
        Server.Request<PBNonPlayingFriendsResponse>(
            ServerAPI.GET_INVITE_FRIEND_LIST,
            page =>
            {
                if (IsActive && friends == _friends) OnSuccessGetInviteFriendList(page);
            },
            $"offset={friends.Offset}",
            $"count={InvitePages.PageSize}");
    }

    private void OnInvited(PBInviteResponse reply)
    {
        // The server's number replaces the local one instead of adding 1 to it, so both agree
        // after each invitation.
        SetUsed(reply.Used);
        HomeMessageBox.OnNewLetter();
        if (reply.InviteEventInfo is { } progress)
        {
            if (HasEvent) UpdateEventData(progress.InviteCount);
            // Stored under the event's number even when HasEvent is false and no bar is drawn.
            EventManager.InvitedCount[progress.EventNo] = progress.InviteCount;
        }
        UIManager.ShowUI<HomeUIMessage>()?.SetText("#warning_invite_friends_sent");
        // Only a total of exactly 1, 3, 5 or 10 is reported; the second or fourth invitation gives
        // null and sends nothing.
        AdjustService.Events? mark = reply.TotalInviteCount switch
        {
            1 => AdjustService.Events.EVENT_INVITE_1,
            3 => AdjustService.Events.EVENT_INVITE_3,
            5 => AdjustService.Events.EVENT_INVITE_5,
            10 => AdjustService.Events.EVENT_INVITE_10,
            _ => null,
        };
        if (mark is { } reached) AdjustService.SendEvent(reached);
    }

    private void SetUsed(int used)
    {
        Social.Invite_Used = used;
        // If 21 were used of 20, this passes -1, which SetInviteCount shows as 0.
        SetInviteCount(Config.FRIEND_INVITE_DAILY_LIMIT - used);
    }

    private void ShowNobody()
    {
        (_scrollList.Object.IsActive, _warningNoFriends.IsActive) = (false, true);
        _inviteCountArea.IsActive = !IsFacebook;
        // One of the two buttons is offered, the one that fits the player's account.
        _warningNoFriendsVessaButton.Object.IsActive = !IsFacebook;
        _warningNoFriendsFacebookButton.Object.IsActive = IsFacebook;
        _warningNoFriendsText.Value = Localizator.ToLocalString(IsFacebook ? "#ui_invite_friends_facebook" : "#ui_invite_friends_empty");
    }
}
