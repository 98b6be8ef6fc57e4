/*
 * Lists the friends who can be asked for a churro. For each page FriendListScreen calls Keep per
 * entry, then Arrange and, if somebody is left to show, ShowFriends. Scrolling asks the ranking
 * for pages near the row in sight. A touched row calls RequestChurros, which marks the friend
 * before the server answers: success updates the day's count, failure takes the mark back.
 */
using System.Numerics;
using PB.Friend;
using PB.Stage;

namespace Zorpa;

/// <summary>Asks friends for churros.</summary>
[Bundleable("Home_P_ChurrosRequest")]
public sealed partial class HomeChurrosRequest : FriendListScreen
{
    private const string UI_REQUEST_LIMIT = "#ui_churros_ask_limit";

    [Authored] private SectionedVerticalScrollList _scrollList = null!;

    protected override CipherString Source => ServerAPI.GET_FRIEND_REQUEST_LIST;
    protected override int DailyLimit => Config.CHURROS_ASK_DAILY_LIMIT;
    protected override string LimitDescription => "#ui_churros_ask_desc";
    protected override string CountDescription => UI_REQUEST_LIMIT;
    protected override int Used { get => Social.Churros_Request_Used; set => Social.Churros_Request_Used = value; }

    /// <summary>How many friends the player can still ask today.</summary>
    public void SetRequestChurrosCount(int current) => SetChurrosCount(current);

    /// <summary>The row shows at once that the friend was asked. When that fails it takes it back.</summary>
    internal void RequestChurros(Social.FriendData friend)
    {
        if (DailyLimit - Used < 1)
        {
            Dialogue.Show<BaseDialogue>(Dialogue.Message("#warning_churros_ask_limit"));
            return;
        }
        SetAsked(friend, true);
        Server.Request<PBChurrosActionResponse>(
            ServerAPI.REQUEST_CHURROS, OnSuccessRequestChurros, _ => OnFailRequestChurros(friend), $"friendUid={friend.Profile.Uid}");
    }

    protected override void OnInit()
    {
        base.OnInit();
        // Goes by rank, not by row number, because Arrange leaves the player out and moves asked
        // friends to the end.
        _scrollList.OnItemChanged = at => Load(Ranking.Near(Friends[at.Row].Rank));
    }

    protected override void OnShow()
    {
        // The rows go before the base class empties Friends, which OnItemChanged indexes by row.
        _scrollList.InitScrollView([]);
        base.OnShow();
    }

    protected override void OnClose() => _scrollList.InitScrollView([]);

    /// <summary>The player comes back here from the invitations.</summary>
    protected override void OpenInvitations()
    {
        UIManager.PushState();
        UIManager.Close(this);
        UIManager.ShowUI<HomeInviteFriends>();
    }

    protected override void Keep(PBGetUserRankInfoResponse info) => Social.AddOrUpdateRequestFriend(info);

    /// <summary>Who was asked already comes last.</summary>
    protected override List<Social.FriendData> Arrange(IEnumerable<Social.FriendData> ranking) =>
        [.. ranking.Where(friend => !friend.IsMe).OrderBy(friend => friend.IsChurrosRequestReceived)];

    protected override void ShowFriends(List<Social.FriendData> friends)
    {
        // Friends still holds the previous list here, since the base class assigns the new one
        // after this call. Empty means the first page.
        if (Friends is [])
        {
            _scrollList.Object.Need<ScrollView>().Position = Vector2.UnitY;
            _scrollList.InitScrollView(friends);
            return;
        }
        // Those who were asked a moment ago move to the end, and the player doesn't go along.
        var seen = Friends[_scrollList.FirstSeen.Row..];
        // If A, B and C are in sight and A was just asked, B becomes the anchor. When all from
        // there on were asked, the first one seen has to do.
        _scrollList.UpdateScrollView(friends, anchor: seen.Find(friend => !friend.IsChurrosRequestReceived) ?? seen[0]);
    }

    private void SetAsked(Social.FriendData friend, bool isAsked)
    {
        // The flag stays with the friend, so a row that is out of sight now gets its tick from
        // UpdateItem later.
        friend.IsChurrosRequestReceived = isAsked;
        RowOf(friend)?.SetDone(isAsked);
    }

    private void OnSuccessRequestChurros(PBChurrosActionResponse reply)
    {
        if (IsActive) SetUsed(reply.Used);
    }

    private void OnFailRequestChurros(Social.FriendData friend)
    {
        Dialogue.Show<BaseDialogue>(Dialogue.Message("#warning_churros_ask_fail"));
        SetAsked(friend, false);
    }
}
