/*
 * Checks the list of messenger friends to invite: loading by pages, the daily limit, the event
 * bar, refusals, and what is offered when nobody is left. Reply plays the server for the friend
 * list and the invitations, from _total, _used, _inEvent and _refusal; other calls go on to
 * Forward. Tests change these fields, show the screen through Open and tap rows by their index.
 * Since counts arrive with the replies, a screen has to be opened again, or an invitation sent,
 * before a changed field shows.
 */
using PB.Content;
using PB.Event;
using PB.Friend;

namespace Zorpa.Tests;

/// <summary>A player whose messenger knows many people who don't play yet.</summary>
public sealed class InviteFriendsTests : RealServerTest
{
    /// <summary>
    /// _used counts the invitations of the day and _inEvent those of the event; both grow with each
    /// accepted invitation. A _refusal of 0 means that invitations are accepted.
    /// </summary>
    private int _total = 500, _used, _inEvent, _refusal;

    public InviteFriendsTests()
    {
        Localizator.PreInit();
        SignIn();
        Enter(Scene.HOME_SCENE);
        UIManager.GenerateManager();
        SignInWithMessenger();
        Backend.Answer = call => Reply(call) ?? Forward(call);
        Host.Preferences.Set("HOME_FIRST_OPENED_INVITE_FRIEND", 1);
        // Leaves friend 7 as the one recommendation, so that the first row is known.
        AppDirector.Player!.Social.RecommendedInviteFriends.Clear();
        AppDirector.Player.Social.RecommendedInviteFriends.Add(Friend(7));
    }

    /// <summary>
    /// Sorted by the index in the list, not by the place on the screen.
    /// </summary>
    private string[] Rows =>
        [.. from row in Host.Scenes.FindAll<HomeInviteFriendItem>() orderby row.Index select row.Data.DisplayName];

    [Fact]
    public void More_friends_come_at_the_end_of_the_list_until_all_are_there()
    {
        var list = Open().Object.Find<ScrollListLayoutGroup>()!;
        // The recommended friend comes first, and the server's list follows from 0.
        Assert.Equal(["Friend 7", "Friend 0", "Friend 1"], Rows[..3]);
        // More scrolls than needed: 500 friends come as 300 and 200, so the last ones must not ask
        // again.
        for (var i = 0; i < 4; i++)
        {
            list.ScrollToNormalizePosition(new(0, 0));
            Wait(1);
        }
        // Takes the value behind the first "=" of the path, which is the offset.
        Assert.Equal(["0", "300"], from path in Backend.Paths where path.Contains("getnonplaying") select path.Split('=', '&')[1]);
        // Whoever was invited already comes last.
        Assert.Equal("Friend 3", Rows[^1]);
    }

    [Fact]
    public void An_invitation_is_counted_and_fills_the_bar_of_the_event()
    {
        RunEvent();
        var screen = Open();
        Assert.Equal(("Left today: 20/20", "Friends invited: 0"), (Words(screen, "InviteCount"), Words(screen, "EventInfoText")));
        // Put out first, so that the check below can tell that the invitation lit it.
        LetterMark.IsLit = false;
        Press(1);
        Assert.Equal(("Left today: 19/20", "Friends invited: 1"), (Words(screen, "InviteCount"), Words(screen, "EventInfoText")));
        // One of the two friends that end the event is half the bar.
        Assert.Equal(0.5f, screen.Object.Find<Slider>()!.Share);
        // From left to right the first step is reached and the second isn't. The marks are
        // searched with the inactive ones, since an unreached mark is hidden.
        Assert.Equal([true, false], from step in Host.Scenes.FindAll<HomeInviteFriendsEventItem>()
                                    orderby step.Transform.Position.X
                                    select step.Object.FindNamed("CompleteMark", withInactive: true)!.IsActive);
        Assert.True(LetterMark.IsLit);
        Assert.Equal(Localizator.ToLocalString("#warning_invite_friends_sent"), UIManager.GetUI<HomeUIMessage>()!.Object.Find<Text>()!.Value);

        // The last step ends the event: its bar is full until the screen is closed, and gone the next time.
        Press(2);
        // InvitedCount goes by event number, and RunEvent gives the event the number 1.
        Assert.Equal((1, 2), (screen.Object.Find<Slider>()!.Share, EventManager.InvitedCount[1]));
        screen.OnClickClose();
        Open();
        Assert.False(screen.Object.FindNamed("EventNotice", withInactive: true)!.IsActive);
    }

    /// <summary>
    /// In the first two cases the server refuses. In the last it would accept, so the limit has to
    /// be noticed from the 20 used invitations that came with the list.
    /// </summary>
    [Theory]
    [InlineData(2203, 0, "#warning_invite_friends_done")]
    [InlineData(1, 0, "#warning_invite_friends_fail")]
    [InlineData(0, 20, "#warning_invite_friends_limit")]
    public void Who_could_not_be_invited_can_be_tried_again(int refusal, int used, string told)
    {
        (_refusal, _used) = (refusal, used);
        Open();
        Press(1);
        Assert.Equal(Localizator.ToLocalString(told), Read<BaseDialogue>());
        Assert.Equal("Invite", Button(1).Object.Name);
        (_refusal, _used) = (0, 0);
        // Opening again fetches the used count anew, which is now 0.
        UIManager.GetUI<HomeInviteFriends>()!.OnClickClose();
        Open();
        Press(1);
        Assert.Equal("Done", Button(1).Object.Name);
        // A second press on an invited friend gives the same words as the server's code 2203.
        Press(1);
        Assert.Equal(Localizator.ToLocalString("#warning_invite_friends_done"), Read<BaseDialogue>());
    }

    [Fact]
    public void Without_anybody_to_invite_the_messenger_may_know_more()
    {
        _total = 0;
        // Without this the recommended friend would still fill a row.
        AppDirector.Player!.Social.RecommendedInviteFriends.Clear();
        var screen = Open();
        Assert.Equal(Localizator.ToLocalString("#ui_invite_friends_empty"), Words(screen, "NoFriends"));
        Assert.Equal((true, false), (IsSeen("Vessa"), IsSeen("Facebook")));
        _total = 1;
        screen.OnClickClose();
        Open();
        Assert.Equal((false, "Friend 0"), (IsSeen("Vessa"), Rows[0]));

        // Facebook has a dialogue of its own to choose friends.
        _total = 0;
        screen.OnClickClose();
        OstrelManager.FacebookLogin(null, null);
        ChoosePerson();
        // The event runs, yet its notice and the count stay hidden while Facebook chooses the
        // friends.
        RunEvent();
        Open();
        Assert.Equal((false, true, false, false), (IsSeen("Vessa"), IsSeen("Facebook"), IsSeen("InviteCount"), IsSeen("EventNotice")));
        Assert.Equal(Localizator.ToLocalString("#ui_invite_friends_facebook"), Words(screen, "NoFriends"));

        // Looks at the screen from the first Open even after later ones, so it relies on the same
        // object being shown again. Parents count too: an active object below a hidden one isn't
        // seen.
        bool IsSeen(string name) => screen.Object.FindNamed(name, withInactive: true)!.IsActiveInTree;
    }

    private void ChoosePerson()
    {
        // The choice appears some steps after the login, so it is awaited before the tap.
        Assert.True(Host.StepUntil(() => Host.Scenes.FindNamed("choice_person(Clone)").Exists()));
        Host.Tap(Host.Scenes.FindNamed("choice_person(Clone)")!);
        Wait(1);
    }

    private HomeInviteFriends Open()
    {
        var screen = UIManager.ShowUI<HomeInviteFriends>()!;
        Wait(1);
        return screen;
    }

    private void Press(int row)
    {
        Host.Tap(Button(row).Object);
        Wait(1);
    }

    /// <summary>
    /// Single throws if no row, or more than one, has the index, so a row that isn't built yet
    /// fails here and not at the tap.
    /// </summary>
    private Button Button(int row) =>
        Host.Scenes.FindAll<HomeInviteFriendItem>().Single(item => item.Index == row).Object.Find<Button>()!;

    private static string Words(HomeInviteFriends screen, string name) => screen.Object.FindNamed(name)!.Find<Text>()!.Value;

    /// <summary>Two friends end it.</summary>
    private static void RunEvent() => EventManager.EventInfo!.InviteEvent = new PBInviteEvent
    {
        Event =
        {
            new PBInviteEventMaster
            {
                // The same number as in the replies of Reply, so that their counts belong to this
                // event.
                EventMaster = new PBEventMaster { EventNo = 1 },
                RewardInfoList =
                {
                    new PBInviteEventReward { InviteCount = 1, ItemId = "churros", Count = 3 },
                    new PBInviteEventReward { InviteCount = 2, ItemId = "coin", Count = 500 },
                },
            },
        },
    };

    /// <summary>
    /// Friend 3 comes as already invited, which lets a test see where such friends are sorted.
    /// </summary>
    private static PBProfile Friend(int number) =>
        new() { DisplayName = $"Friend {number}", ProviderKey = $"{number}", IsReceived = number == 3 };

    private Answer? Reply(Call call)
    {
        if (call.Path.Contains("getnonplayingfriends"))
        {
            var offset = int.Parse(call.Path.Split("offset=")[1].Split('&')[0]);
            // A page has at most 300 friends. With 500 in all, offset 300 leaves 200, and an
            // offset at or past the end gives an empty list instead of a negative count.
            return new Answer(200, new PBNonPlayingFriendsResponse
            {
                Used = _used,
                Friendlist = { Enumerable.Range(offset, Math.Clamp(_total - offset, 0, 300)).Select(Friend) },
                InviteEventInfo = new PBInviteEventInfo { EventNo = 1, InviteCount = _inEvent },
            });
        }
        if (!call.Path.Contains("friend/invite")) return null;
        // Leaves both counters as they are, so a refused invitation costs nothing.
        if (_refusal != 0) return new Answer(400, new PB.Common.PBFailResponse { ErrorCode = _refusal });
        // The values are set from top to bottom, so TotalInviteCount already sees the raised
        // _used: the first invitation answers 1 for both.
        return new Answer(200, new PBInviteResponse
        {
            Used = ++_used,
            TotalInviteCount = _used,
            InviteEventInfo = new PBInviteEventInfo { EventNo = 1, InviteCount = ++_inEvent },
        });
    }
}
