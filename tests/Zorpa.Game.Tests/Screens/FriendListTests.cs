/*
 * Drives the two friend lists, HomeFriends and HomeChurrosRequest, against a ranking that the
 * tests make up. The constructor signs in and then puts Reply before Forward, so calls for ranks
 * and churros are answered from _total, _ownRank, _done and _refusal, while other calls go on to
 * Forward. A test sets these fields, shows a screen through Open, and compares the rows in the
 * scene with the paths that Backend has noted. A changed field reaches a screen with its next
 * request, not before.
 */
using System.Globalization;
using System.Web;
using PB.Friend;
using PB.Stage;

namespace Zorpa.Tests;

/// <summary>A player between many friends, who are known page by page.</summary>
public sealed class FriendListTests : RealServerTest
{
    /// <summary>
    /// Uids of friends who were sent a churro or asked for one. Its size is also the used count in
    /// the replies, so filling it beforehand lowers what is left to give or ask.
    /// </summary>
    private readonly HashSet<string> _done = [];
    private readonly string _uid;
    /// <summary>
    /// While _refusal isn't 0, churros calls fail with it as their error code.
    /// </summary>
    private int _total = 200, _ownRank = 100, _refusal;

    public FriendListTests()
    {
        SignIn();
        Enter(Scene.HOME_SCENE);
        Localizator.PreInit();
        UIManager.GenerateManager();
        SignInWithMessenger();
        _uid = User.UID;
        // Comes after both sign-ins, so their calls don't pass through Reply.
        Backend.Answer = call => Reply(call) ?? Forward(call);
        Host.Preferences.Set("HOME_FIRST_OPENED_FRIEND", 1);
    }

    /// <summary>From the upper edge down, with the place of each.</summary>
    private List<(Social.FriendData Friend, float Y)> Seen =>
        [.. from row in Host.Scenes.FindAll<FriendRow>() let y = row.Transform.Position.Y orderby y descending select (row.Friend!, y)];

    /// <summary>
    /// Paths without an offset, such as the one for the own rank, drop out. The others are cut to
    /// the form "offset=40&amp;count=20".
    /// </summary>
    private IEnumerable<string> Pages => Backend.Paths.Where(path => path.Contains("offset", StringComparison.Ordinal))
        .Select(path => path[path.IndexOf("offset", StringComparison.Ordinal)..]);

    [Fact]
    public void Who_scrolls_to_an_end_of_the_ranking_goes_on_from_there()
    {
        var list = Open<HomeFriends>().Object.Find<ScrollListLayoutGroup>()!;
        // The list opens two places above the player: rank 98 at the edge, the own rank 100 at
        // index 2.
        Assert.Equal((98, 2), (Ranks(list)[0], Ranks(list).IndexOf(_ownRank)));

        // Ranks 61 to 140 are there from the start, so the upper end (1) asks for offsets 40, 20
        // and 0, and the lower end (0) for 140, 160 and 180.
        foreach (var (end, pages) in new[] { (1, new[] { 40, 20, 0 }), (0, [140, 160, 180]) })
        {
            foreach (var page in pages)
            {
                Backend.Forget();
                list.ScrollToNormalizePosition(new(0, end));
                var before = Seen;
                Wait(1);
                Assert.Equal([$"offset={page}&count=20"], Pages);
                // Rows are compared by friend, since a page put in above shifts their indices. A
                // friend who is gone from sight yields the default Y of 0.
                Assert.All(before, row => Assert.Equal(row.Y, Seen.Find(now => now.Friend == row.Friend).Y, 0.01f));
            }
            Backend.Forget();
            list.ScrollToNormalizePosition(new(0, end));
            Wait(1);
            Assert.Empty(Pages);
            Assert.Contains(end == 1 ? 1 : 200, Ranks(list));
        }

        // Another time everything begins anew.
        UIManager.GetUI<HomeFriends>()!.OnClickClose();
        _ownRank = 10;
        list = Open<HomeFriends>().Object.Find<ScrollListLayoutGroup>()!;
        // Two places above rank 10 is rank 8. The first 80 places now start at offset 0, because
        // there is no room for more above.
        Assert.Equal(("offset=0&count=80", 8), (string.Join(' ', Pages), Ranks(list)[0]));
    }

    [Fact]
    public void A_friend_gets_one_churro_a_day()
    {
        _ownRank = 4;
        var screen = Open<HomeFriends>();
        Assert.Equal("Left to give: 20/20", Count(screen));
        // The fourth row is the player's own, which has no button and reads as "".
        Assert.Equal(["Send", "Send", "Send", "", "Send"], Buttons().Take(5));

        Press(1);
        Assert.Equal(("Sent", "Left to give: 19/20"), (Buttons()[1], Count(screen)));
        Press(1);
        Assert.Equal(Localizator.ToLocalString("#warning_friends_done"), Read<BaseDialogue>());

        foreach (var (code, text) in new[] { (2202, "#warning_friends_limit"), (1, "#warning_friends_fail") })
        {
            _refusal = code;
            Press(2);
            Assert.Equal((Localizator.ToLocalString(text), "Send"), (Read<BaseDialogue>(), Buttons()[2]));
        }

        // A count below zero is shown as 0. The refusal further down rests on the player's used
        // count, which is set separately.
        screen.SetSendChurrosCount(-1);
        Assert.Equal("Left to give: 0/20", Count(screen));
        AppDirector.Player!.Social.Churros_Send_Used = 20;
        Backend.Forget();
        Press(2);
        Assert.Equal((Localizator.ToLocalString("#warning_friends_limit"), 0), (Read<BaseDialogue>(), Backend.Calls.Count));
    }

    [Fact]
    public void Whoever_was_asked_for_churros_comes_last()
    {
        _done.UnionWith(["friend61", "friend62"]);
        var screen = Open<HomeChurrosRequest>();
        var list = screen.Object.Find<SectionedVerticalScrollList>()!;
        // The loaded ranks start at 61, but 61 and 62 were asked already, so 63 leads.
        Assert.Equal((63, "Ask"), (Seen[0].Friend.Rank, Buttons()[0]));

        Press(0);
        Assert.Equal(("Asked", "Left to ask: 17/20"), (Buttons()[0], Count(screen)));
        _refusal = 1;
        Press(1);
        Assert.Equal((Localizator.ToLocalString("#warning_churros_ask_fail"), "Ask"), (Read<BaseDialogue>(), Buttons()[1]));

        // Friends from above arrive, and who is in sight stays there. Only the one who was asked leaves.
        Backend.Forget();
        // Item 3 is rank 66 while 63 still heads the list: 63, 64, 65, 66. The page that arrives
        // puts ranks 41 to 60 above them, and 66 has to stay at the edge.
        Scroll(list, 3);
        Assert.Equal(["offset=40&count=20"], Pages);
        Assert.Equal(66, Ranks(list)[0]);
        // With 63 gone, items 0 to 19 are ranks 41 to 60 and item 20 is 64, so item 55 is 99. The
        // next is 101, as the player's own rank 100 isn't listed here.
        Scroll(list, 55);
        Assert.Equal([99, 101], Ranks(list).Where(rank => rank is >= 99 and <= 101));
        // Item 95 is rank 140, the last one loaded in order, so the page after it is fetched.
        Scroll(list, 95);
        Assert.Equal("offset=140&count=20", Pages.ElementAt(1));
    }

    [Fact]
    public void Without_friends_there_is_a_word_instead_of_a_list()
    {
        (_total, _ownRank) = (1, 1);
        // Both screens are opened before the first check, since the array is filled before the
        // loop begins.
        foreach (var screen in new FriendListScreen[] { Open<HomeFriends>(), Open<HomeChurrosRequest>() })
            Assert.True(screen.Object.FindNamed("NoFriends").Exists());
        Assert.Empty(Seen);
    }

    /// <summary>From the upper edge of the list on.</summary>
    private static List<int> Ranks(Component list)
    {
        // Rows above the window's upper edge are left out, with one unit of tolerance. Rows below
        // the window still count.
        var window = list.Object.FindNamed("Window")!;
        return
        [
            .. from row in list.Object.FindAll<FriendRow>()
               where window.Transform.ToLocal(row.Transform.Position).Y < window.Area!.Rect.Max.Y + 1
               orderby row.Transform.Position.Y descending
               select row.Friend!.Rank,
        ];
    }

    private static string Count(FriendListScreen screen) => screen.Object.FindNamed("ChurrosCount")!.Find<Text>()!.Value;

    private static void Scroll(CommonScrollComponent list, int row)
    {
        list.ScrollToItem(0, row, isTop: true);
        Host.Current.Step(2 * Clock.StepsPerSecond);
    }

    /// <summary>
    /// The word of the "Done" mark goes before that of the first button. The order is that of Rows,
    /// so an index here fits Press.
    /// </summary>
    private List<string> Buttons() =>
        [.. Rows().Select(row => row.Object.FindNamed("Done")?.FindNamed("Word") ?? row.Object.FindAll<Button>().FirstOrDefault()?.Object.FindNamed("Word"))
            .Select(word => word?.Need<Text>().Value ?? "")];

    private List<FriendRow> Rows() => [.. Host.Scenes.FindAll<FriendRow>().OrderByDescending(row => row.Transform.Position.Y)];

    private void Press(int row)
    {
        Host.Tap(Rows()[row].Object.FindAll<Button>()[0].Object);
        Wait(1);
    }

    private T Open<T>() where T : FriendListScreen
    {
        // Forgets earlier calls, so that Pages afterwards tells what this opening asked for.
        Backend.Forget();
        var screen = UIManager.ShowUI<T>()!;
        Wait(1);
        return screen;
    }

    private Answer? Reply(Call call)
    {
        var address = new Uri($"http://server{call.Path}");
        var query = HttpUtility.ParseQueryString(address.Query);
        switch (address.AbsolutePath)
        {
            case "/api/friend/get_my_rank":
                return new Answer(200, Place(_ownRank));
            case "/api/friend/friendlist_with_send_mark" or "/api/friend/friendlist_with_request_mark":
                var (offset, count) = (Number("offset"), Number("count"));
                // Offset 40 with count 20 gives ranks 41 to 60. Near the end fewer may be left,
                // which is why Count is taken from the list itself.
                var places = Enumerable.Range(1, _total).Skip(offset).Take(count).Select(Place).ToList();
                return new Answer(200, new PBGetUsersRankListResponse
                {
                    Offset = offset,
                    Count = places.Count,
                    Total = _total,
                    List = { places },
                    ChurrosUsed = _done.Count,
                });
            case "/api/churros/send" or "/api/churros/request":
                // Leaves before _done is touched, so a refused friend stays unmarked and the used
                // count doesn't grow.
                if (_refusal != 0) return new Answer(400, new PB.Common.PBFailResponse { ErrorCode = _refusal });
                _done.Add(query["friendUid"]!);
                return new Answer(200, new PBChurrosActionResponse { Used = _done.Count });
            default:
                return null;
        }

        int Number(string name) => int.Parse(query[name]!, CultureInfo.InvariantCulture);
    }

    private PBGetUserRankInfoResponse Place(int rank) => new()
    {
        Rank = rank,
        Profile = new PBSkarnProfile { Uid = rank == _ownRank ? _uid : $"friend{rank}", DisplayName = $"Friend {rank}" },
        IsReceived = _done.Contains($"friend{rank}"),
    };
}
