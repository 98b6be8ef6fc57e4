/*
 * Checks what passes between a player and the friends: churros sent and asked for, the ranking,
 * letters and invitations. Some tests speak to a TestServer and move its own clock; the others
 * build a Player straight on _account and _time. There the state lives in the account, and
 * building a Player brings in the letters that have fallen due. So a test moves the clock first,
 * then touches Player, and looks into the letters last.
 */
using PB.Enum;
using PB.Friend;
using PB.Home;
using PB.Platform;
using PB.Stage;

namespace Zorpa.Backend.Tests;

public sealed class FriendTests
{
    private const int LastStage = 45;
    /// <summary>
    /// In minutes, as PassMinutes counts: 24 * 60 = 1440.
    /// </summary>
    private const double Day = 24 * 60;

    private static readonly Tables Tables = new(TestServer.ReadContent);

    private readonly Account _account = NewAccount.Create();
    private readonly MovableTime _time = new();

    /// <summary>
    /// xUnit makes a new instance for each test case, so each begins with a fresh account and
    /// clock. The Player built here is thrown away; the friends stay known because MeetFriends
    /// leaves its result in _account.
    /// </summary>
    public FriendTests() => Player.MeetFriends("mina");

    /// <summary>
    /// Built anew at each access with the time of that moment. A Player kept in a variable would
    /// not notice a later PassMinutes.
    /// </summary>
    private Player Player => new("1", _account, Tables, _time.GetUtcNow());
    private PBHomeResponse Home => _account.Home;
    private IEnumerable<PBLetterType> Letters => _account.Letters.Select(letter => letter.LetterType);
    /// <summary>
    /// In the order of the ranking, without the player, whose uid is "1". The list is made at each
    /// access, so newcomers show up in later ones.
    /// </summary>
    private List<string> Friends => [.. Player.Ranking(LastStage, _ => 0).Select(entry => entry.Profile.Uid).Where(uid => uid != "1")];

    /// <summary>
    /// Sending and requesting follow the same rules, so both run through the same steps, each with
    /// the list that shows its own marks.
    /// </summary>
    [Theory]
    [InlineData("api/churros/send", "api/friend/friendlist_with_send_mark")]
    [InlineData("api/churros/request", "api/friend/friendlist_with_request_mark")]
    public async Task Each_friend_has_one_turn_a_day_and_a_day_has_an_end(string path, string list)
    {
        await using var server = new TestServer();
        var game = await LogIn(server);
        // One friend more than a day allows: the first is tried twice, those between use up the
        // day, and the last is one too many.
        var friends = (await Page(0, 80)).List.Select(entry => entry.Profile.Uid).Take(GameConfig.Sends + 1).ToList();
        // The second attempt repeats the trid of the first, as a game does whose reply got lost.
        // It must hear 1 again, neither 2 nor a refusal.
        for (var attempt = 0; attempt < 2; attempt++) Assert.Equal(1, await Turn(friends[0], "lost on its way"));
        Assert.Equal(ErrorCode.EnoughForToday, (await game.Try($"{path}?friendUid={friends[0]}")).Code);
        Assert.Equal(ErrorCode.BadRequest, (await game.Try($"{path}?friendUid=olive")).Code);
        // Sends - 1 friends, which with the first makes exactly Sends turns.
        foreach (var friend in friends[1..^1]) await Turn(friend);
        // This friend has had no turn yet, so only the limit of the day can be the reason for the
        // refusal.
        Assert.Equal(ErrorCode.EnoughForToday, (await game.Try($"{path}?friendUid={friends[^1]}")).Code);

        var page = await Page(0, 80);
        Assert.Equal(GameConfig.Sends, page.ChurrosUsed);
        Assert.Equal(friends[..^1], page.List.Where(entry => entry.IsReceived).Select(entry => entry.Profile.Uid));

        // It is nine in the evening in Korea.
        server.Time.PassMinutes(7 * 60 - 1);
        // 21:00 and 6 hours 59 minutes make 03:59, which is still the old day. The minute after it
        // reaches 04:00, where the count starts again and the first friend may have another turn.
        Assert.Equal(GameConfig.Sends, (await Page(0, 1)).ChurrosUsed);
        server.Time.PassMinutes(1);
        Assert.Equal(0, (await Page(0, 1)).ChurrosUsed);
        Assert.Equal(1, await Turn(friends[0]));

        Task<PBGetUsersRankListResponse> Page(int offset, int count) =>
            game.Ask<PBGetUsersRankListResponse>($"{list}?uid=1&offset={offset}&count={count}");

        async Task<int> Turn(string friend, string? trid = null) =>
            (await game.Ask<PBChurrosActionResponse>($"{path}?friendUid={friend}", trid: trid)).Used;
    }

    [Fact]
    public async Task The_ranking_comes_in_pages_that_fit_together_with_the_player_where_the_own_rank_says()
    {
        await using var server = new TestServer(isForDevelopers: true);
        var game = await LogIn(server);
        var me = await game.Ask<PBGetUserRankInfoResponse>("api/friend/get_my_rank?uid=1");
        // Around turns the own rank into the page that has to show it. If it gave an offset of 20
        // and a count of 30, the loop would ask for 20 entries from 0 and then for 30 from 20.
        var (offset, count) = FriendRanking.Around(me.Rank);
        var entries = new List<PBGetUserRankInfoResponse>();
        // The second page must reach the own rank. If it did not, the loop would fetch the same
        // page again, and the check for ranks without gaps or repeats would fail.
        for (var (from, length) = (0, offset); entries.Count < me.Rank; (from, length) = (offset, count))
        {
            var page = await game.Ask<PBGetUsersRankListResponse>($"api/friend/friendlist_with_send_mark?uid=1&offset={from}&count={length}");
            Assert.Equal((from, page.List.Count), (page.Offset, page.Count));
            entries.AddRange(page.List);
            Assert.True(page.Total > 80);
        }
        Assert.Equal(Enumerable.Range(1, entries.Count), entries.Select(entry => entry.Rank));
        // OrderByDescending keeps equals in their order, so friends with the same score may stand
        // either way round.
        Assert.Equal(entries.OrderByDescending(entry => entry.Score), entries);
        // Ranks begin at 1 and the list at 0.
        Assert.Equal(me, entries[me.Rank - 1]);
        Assert.Equal(("Mina", "friends/player_cat"), (me.Profile.DisplayName, me.Profile.PictureUrl));
        Assert.InRange(entries[0].Score, 20, LastStage);
    }

    [Fact]
    public void Who_plays_overtakes_friends_and_who_pauses_is_overtaken()
    {
        var first = Rank();
        Home.MaxStageNo = 20;
        var better = Rank();
        // A smaller number is a better place.
        Assert.True(better < first);
        // The player stands still for 60 days while the friends play on.
        _time.PassMinutes(60 * Day);
        Assert.True(Rank() > better);

        int Rank() => Player.Ranking(LastStage, _ => 0).Single(entry => entry.Profile.Uid == "1").Rank;
    }

    /// <summary>
    /// The clock goes wrong by so many years, the player acts meanwhile, and then the clock is put
    /// right by the same amount.
    /// </summary>
    [Theory]
    [InlineData(-30)]
    [InlineData(2)]
    public void A_start_with_a_wrong_clock_leaves_friends_as_they_are(int years)
    {
        var scores = Scores();
        _time.PassMinutes(years * 365 * Day);
        // Under the wrong clock only the number of friends has to hold; the scores are compared
        // once the time is right again.
        Assert.Equal(scores.Count, Scores().Count);
        foreach (var friend in Friends.Take(GameConfig.Requests)) Player.AskForChurros(friend);
        _time.PassMinutes(-years * 365 * Day);
        Assert.Equal(scores, Scores());
        EmptyBox();
        // What was asked for under the wrong clock must not keep friends from writing later on.
        _time.PassMinutes(8 * Day);
        _ = Player;
        Assert.Contains(PBLetterType.Letter, Letters);

        List<double> Scores() => [.. Player.Ranking(LastStage, _ => 0).Select(entry => entry.Score)];
    }

    /// <summary>
    /// This login has no SignIn before it, so the ranking holds the player alone and even juno is
    /// refused as a friend.
    /// </summary>
    [Fact]
    public async Task Guests_are_alone()
    {
        await using var server = new TestServer();
        var game = await server.LogIn();
        Assert.Equal(1, (await game.Ask<PBGetUsersRankListResponse>("api/friend/friendlist_with_send_mark?uid=1&offset=0&count=80")).Total);
        Assert.Empty((await game.Ask<PBNonPlayingFriendsResponse>("api/friend/getnonplayingfriends?offset=0&count=300")).Friendlist);
        Assert.Equal(ErrorCode.BadRequest, (await game.Try("api/churros/send?friendUid=juno")).Code);
    }

    [Fact]
    public void Most_of_those_who_are_asked_or_treated_answer_but_never_all_at_once()
    {
        EmptyBox();
        foreach (var friend in Friends.Take(GameConfig.Requests)) Player.AskForChurros(friend);
        // Nobody answers in the same moment; the answers are spread over the hours that follow.
        Assert.Empty(Letters);
        _time.PassMinutes(3 * 60);
        Assert.InRange(Answers(PBLetterType.Letter), 12, 19);

        foreach (var friend in Friends.Take(GameConfig.Sends)) Player.SendChurros(friend);
        _time.PassMinutes(2 * Day);
        Assert.InRange(Answers(PBLetterType.Present), 10, 19);

        int Answers(PBLetterType type)
        {
            // A box takes only a few letters at a time, so it is emptied until a new Player brings
            // none. Fifteen answers might come as 6, 6 and 3, and the fourth look ends the loop.
            // Letters of other types are cleared away uncounted.
            for (var answers = 0; ; EmptyBox())
            {
                _ = Player;
                if (Letters.Any()) Assert.InRange(Letters.Count(), 1, 6);
                else return answers;
                answers += Letters.Count(letter => letter == type);
            }
        }
    }

    [Fact]
    public void A_hungry_friend_gets_the_churro_of_the_day_and_a_friendly_one_may_get_one_in_return()
    {
        _ = Player;
        var (hungry, friendly) = (Letter(PBLetterType.Request), Letter(PBLetterType.Present));
        Assert.Equal((hungry.Number, ""), Receive(hungry.Number));
        // The churro of a request goes to the friend: the player's own stay at FullEnergy, and it
        // counts as the one sent today. That is why sending another to the same friend is refused
        // next.
        Assert.Equal((Player.FullEnergy, 1), (Home.Churros, Player.CountToday(friendship => friendship.Sent)));
        Assert.Throws<Refusal>(() => Player.SendChurros(hungry.Friend));

        Assert.Equal(friendly, Receive(friendly.Number));
        // A present is added even when the energy is full. It is no turn of the player's, so the
        // friend can still be sent something.
        Assert.Equal(Player.FullEnergy + 1, Home.Churros);
        Player.SendChurros(friendly.Friend);

        (long Number, string Friend) Receive(long number)
        {
            var reply = Player.ReceiveLetter(number);
            return (reply.LetterNo, reply.SenderId);
        }

        (long Number, string Friend) Letter(PBLetterType type)
        {
            var number = _account.Letters.First(letter => letter.LetterType == type).LetterNo;
            // Looked up before the letter is received, because receiving it takes its number out
            // of LetterFriends.
            return (number, _account.LetterFriends[number]);
        }
    }

    [Fact]
    public void Whoever_comes_back_after_a_month_finds_a_few_letters_of_which_one_is_about_to_run_out()
    {
        for (var day = 0; day < 20; day++, _time.PassMinutes(Day))
        {
            _ = Player;
            // LetterFriends counts the letters of friends alone, without the welcome letter.
            // Though nobody opens them for 20 days, they do not pile up.
            Assert.InRange(_account.LetterFriends.Count, 2, 6);
        }
        EmptyBox();
        _time.PassMinutes(30 * Day);
        _ = Player;
        Assert.Contains(PBLetterType.Request, Letters);
        Assert.Contains(PBLetterType.Present, Letters);
        Assert.InRange(Letters.Count(), 2, 6);
        var left = _account.Letters.Select(letter => letter.RemainTime.ToDateTimeOffset() - _time.GetUtcNow()).ToList();
        // All of these came with a single Player after 30 days, yet they must look as if they had
        // been written on different days.
        Assert.InRange(left.Min().TotalHours, 1, 24);
        Assert.True(left.Max().TotalDays > 6);
    }

    [Fact]
    public async Task An_invitation_is_thanked_at_once_counts_for_the_event_of_the_month_and_holds_for_a_while()
    {
        await using var server = new TestServer();
        var game = await LogIn(server);
        var others = (await List()).Friendlist.Select(friend => friend.ProviderKey).ToList();
        var recommended = await game.Ask<PBGetRecommendFriendListResponse>("api/friend/recommend");
        Assert.NotEmpty(recommended.RecommendList);
        // Assert.Subset takes the larger set first: whoever is recommended must be among those who
        // can be invited.
        Assert.Subset(others.ToHashSet(), recommended.RecommendList.Select(friend => friend.ProviderKey).ToHashSet());

        Assert.Equal((1, 1, 1), Told(await Invite(others[0])));
        Assert.Equal(ErrorCode.AlreadyInvited, (await game.Try("api/friend/invite", Request(others[0]))).Code);
        // The first of these three was invited before and is not counted again, so the sum is 3
        // and not 4.
        Assert.Equal((3, 3, 3), Told(await Invite([.. others[..3]])));
        // A list that is too long is not refused as a whole; it counts up to 20. The last of the
        // list is left over, and asking for that one alone is refused.
        Assert.Equal((20, 20, 20), Told(await Invite([.. others])));
        Assert.Equal(ErrorCode.EnoughForToday, (await game.Try("api/friend/invite", Request(others[^1]))).Code);
        Assert.Equal(20, (await game.Ask<PBHomeResponse>("api/home/info")).InviteEventCount);
        Assert.Equal((20, 20), ((await List()).Used, (await List()).Friendlist.Count(friend => friend.IsReceived)));

        // 31 days lead out of any month, so the event starts at zero, and by then the marks of the
        // invited are gone too.
        server.Time.PassMinutes(31 * Day);
        var later = await List();
        Assert.Equal((0, 0), (later.Used, later.InviteEventInfo.InviteCount));
        Assert.DoesNotContain(later.Friendlist, friend => friend.IsReceived);

        Task<PBNonPlayingFriendsResponse> List() =>
            game.Ask<PBNonPlayingFriendsResponse>("api/friend/getnonplayingfriends?offset=0&count=300");
        Task<PBInviteResponse> Invite(params string[] keys) => game.Ask<PBInviteResponse>("api/friend/invite", Request(keys));
        static PBInviteRequest Request(params string[] keys) => new() { Inviter = { keys } };
        static (int, int, int) Told(PBInviteResponse reply) => (reply.Used, reply.InviteEventInfo.InviteCount, reply.TotalInviteCount);
    }

    [Fact]
    public void Each_step_of_the_event_brings_its_letter_once_and_some_of_the_invited_begin_to_play()
    {
        EmptyBox();
        var (others, players) = (Player.OtherFriends().Select(friend => friend.ProviderKey).ToList(), Friends.Count);
        Player.Invite(others.Take(12));
        // Each of the 12 invitations is thanked with a letter, and the steps of the event passed
        // on the way add two more, in their order.
        Assert.Equal(12, Letters.Count(letter => letter == PBLetterType.InviteReward));
        Assert.Equal(["churros", "coin"],
            _account.Letters.Where(letter => letter.LetterType == PBLetterType.InviteEvent).Select(letter => letter.ItemId));
        Assert.Equal(players, Friends.Count);

        _time.PassMinutes(9 * Day);
        var newcomers = Friends.Count - players;
        Assert.InRange(newcomers, 2, 10);
        // Whoever begins to play moves from one list to the other and is in neither twice.
        Assert.Equal(others.Count - newcomers, Player.OtherFriends().Count());
        // Newcomers start at the bottom, so after nine days even the best of them has come no
        // further than stage 6.
        Assert.InRange(Player.Ranking(LastStage, _ => 0).Where(entry => others.Contains(entry.Profile.Uid)).Max(entry => entry.Score), 1, 6);
    }

    /// <summary>
    /// The order matters: signing in ties the connection to the key "mina" before the login, which
    /// makes this player one with friends and not a guest.
    /// </summary>
    private static async Task<TestGame> LogIn(TestServer server)
    {
        var game = await server.Connect();
        await game.SignIn(new PBSignInRequest { Provider = PBProvider.ProviderVessa, ProviderKey = "mina" });
        await game.Ask<PB.Auth.PBLoginResponse>("api/login");
        return game;
    }

    private void EmptyBox()
    {
        // Letters that are due have to arrive first, or they would turn up in the next look. Both
        // collections are cleared together, since LetterFriends is keyed by the numbers of the
        // letters.
        _ = Player;
        _account.Letters.Clear();
        _account.LetterFriends.Clear();
    }
}
