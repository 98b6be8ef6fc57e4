/*
 * Shows the ranking around the player and sends churros to friends. FriendListScreen loads the
 * first page; reaching either end of the list loads the next one above or below, and ShowFriends
 * adds it without moving the view. SendChurros checks the day's limit, asks the server, and marks
 * the friend only on success.
 */
using System.Numerics;
using PB.Friend;
using PB.Stage;

namespace Zorpa;

/// <summary>The ranking, with a churro for every friend.</summary>
[Bundleable("Home_P_Friends")]
public sealed partial class HomeFriends : FriendListScreen
{
    private const string UI_FRIENDS_LIMIT = "#ui_friends_limit";
    private const string HOME_FIRST_OPENED_FRIEND = nameof(HOME_FIRST_OPENED_FRIEND);

    /// <summary>The server's own count says that today's churros are given away.</summary>
    private const int LimitReached = 2202;

    /// <summary>So many rows are seen above the player's own.</summary>
    private const int RowsAbovePlayer = 2;

    /// <summary>So near to its end the list counts as scrolled to it.</summary>
    private const float Edge = 0.001f;

    [Authored] private ScrollListLayoutGroup _scrollList = null!;

    protected override CipherString Source => ServerAPI.GET_FRIEND_LIST;
    protected override int DailyLimit => Config.CHURROS_SEND_DAILY_LIMIT;
    protected override string LimitDescription => "#ui_friends_desc";
    protected override string CountDescription => UI_FRIENDS_LIMIT;
    protected override int Used { get => Social.Churros_Send_Used; set => Social.Churros_Send_Used = value; }

    /// <summary>How many churros the player can still give today; letters answer with some, too.</summary>
    public void SetSendChurrosCount(int current) => SetChurrosCount(current);

    internal void SendChurros(Social.FriendData friend)
    {
        if (DailyLimit - Used < 1) TellLimit();
        else Server.Request<PBChurrosActionResponse>(
            ServerAPI.SEND_CHURROS, reply => OnSuccessSendChurros(friend, reply), OnFailSendChurros, $"friendUid={friend.Profile.Uid}");
    }

    protected override void OnInit()
    {
        base.OnInit();
        _scrollList.OnScrollChange = OnScrollChange;
    }

    protected override void OnShow()
    {
        // ShowFriends scrolls to the player only while the list has no data, so the list is reset
        // before the base class starts to load.
        _scrollList.ResetLayoutGroup();
        base.OnShow();
        // The notice comes once, for this kind of account: a stored number other than 0 means that
        // it was shown.
        if (OstrelManager.SocialType != Sdk.AuthProvider.AuthProviderVESSA || Host.Preferences.Number(HOME_FIRST_OPENED_FRIEND) != 0) return;
        Dialogue.Show<BaseDialogue>(Dialogue.Notice("#ui_friends_desc_profile"));
        Host.Preferences.Set(HOME_FIRST_OPENED_FRIEND, 1);
    }

    protected override void OnClose() => _scrollList.ResetLayoutGroup();

    protected override void OpenInvitations()
    {
        UIManager.Close(this);
        UIManager.ShowUI<HomeInviteFriends>();
    }

    protected override void Keep(PBGetUserRankInfoResponse info) => Social.AddOrUpdateFriend(info);

    protected override List<Social.FriendData> Arrange(IEnumerable<Social.FriendData> ranking) => [.. ranking];

    protected override void ShowFriends(List<Social.FriendData> friends)
    {
        if (_scrollList.HasData)
        {
            // Friends is still the previous list, so its first entry is in both lists and can hold
            // the view when a page is put above it.
            _scrollList.UpdateScrollView(friends, anchor: Friends[0]);
            return;
        }
        _scrollList.InitScrollView(friends);
        // A player at index 5 scrolls the list to row 3. Index 1 gives -1, and a player who isn't
        // found gives -3; both become 0.
        _scrollList.ScrollToRow(Math.Max(friends.FindIndex(friend => friend.IsMe) - RowsAbovePlayer, 0));
    }

    private void OnScrollChange(Vector2 position)
    {
        // The position runs from 1 at the top to 0 at the bottom. Load does nothing when the
        // ranking has no further page.
        if (position.Y >= 1 - Edge) Load(Ranking.Above);
        else if (position.Y <= Edge) Load(Ranking.Below);
    }

    private void OnSuccessSendChurros(Social.FriendData friend, PBChurrosActionResponse reply)
    {
        // After closing nothing is marked, as the next OnShow clears the friends and loads them
        // again.
        if (!IsActive) return;
        SetUsed(reply.Used);
        friend.IsChurrosReceived = true;
        RowOf(friend)?.SetDone(true);
    }

    private static void OnFailSendChurros(long code)
    {
        // The server can refuse although the check in SendChurros passed; the player then reads
        // the same message.
        if (code == LimitReached) TellLimit();
        else Dialogue.Show<BaseDialogue>(Dialogue.Message("#warning_friends_fail"));
    }

    private static void TellLimit() => Dialogue.Show<BaseDialogue>(Dialogue.Message("#warning_friends_limit"));
}
