/*
 * Checks the letter box: how letters arrive, are seen, received and run out, and what a letter
 * brings. A new account already holds the welcome letter, so letters sent in a test are numbered
 * from 2 on. LookIntoLetterBox does more than read: it marks which letters the game knows and
 * drops those whose time is over. Player is built anew at each access, so it follows the clock
 * that the tests move.
 */
using PB.Common;
using PB.Enum;
using PB.Home;
using PB.Letter;

namespace Zorpa.Backend.Tests;

public sealed class LetterTests
{
    private static readonly Friend Juno = Friend.All[0];

    private readonly MovableTime _time = new();
    private readonly Account _account = NewAccount.Create();

    private Player Player => new("1", _account, new Tables(TestServer.ReadContent), _time.GetUtcNow());

    [Fact]
    public async Task The_welcome_letter_is_received_once_whether_or_not_its_reply_got_lost()
    {
        await using var server = new TestServer();
        var game = await server.LogIn();
        Assert.True((await game.Ask<PBSuccessResponse>("api/letterbox/newmark")).Success);
        var letter = Assert.Single((await game.Ask<PBLetterBoxResponse>("api/letterbox/list")).UserLetterBoxList);
        Assert.Equal((PBLetterType.Admin, 365), (letter.LetterType, letter.DaysLeft()));
        // Opening the list is what takes the mark away.
        Assert.False((await game.Ask<PBSuccessResponse>("api/letterbox/newmark")).Success);
        var before = (await game.Ask<PBHomeResponse>("api/home/info")).FreeCoin;

        var path = $"api/letterbox/receive/{letter.LetterNo}";
        // The second round repeats the trid of the first and gets the same reply. The third is a
        // new request for a letter that is gone: it succeeds with number 0 and brings nothing, so
        // the coins are added only once.
        foreach (var (trid, number) in new[] { ("same", letter.LetterNo), ("same", letter.LetterNo), ("later", 0) })
        {
            var reply = await game.Ask<PBLetterReceiveResponse>(path, trid: trid);
            Assert.Equal((number, 5), (reply.LetterNo, reply.Churros));
        }

        var home = await game.Ask<PBHomeResponse>("api/home/info");
        Assert.Equal((before + letter.ItemCount, 0), (home.FreeCoin, home.UserLetterBoxCount));
    }

    /// <summary>The game adds up what it shows, and must come to the same sum.</summary>
    [Fact]
    public void All_at_once_means_the_goods_in_the_letters_that_the_game_knows()
    {
        Player.Send(PBLetterType.Request, "churros", 1, Juno);
        foreach (var item in new[] { "ruby", "hammer", "star" }) Player.Send(PBLetterType.MissionReward, item, 2);
        Player.LookIntoLetterBox();
        Player.Send(PBLetterType.MissionReward, "ruby", 7);

        // The welcome letter is 1, Juno's request 2, and ruby, hammer and star are 3, 4 and 5. The
        // request and the hammer are left for the player to open, and 6 came after the last look.
        Assert.Equal([1, 3, 5], Player.ReceiveGoods());

        var home = _account.Home;
        // The welcome letter brings 300 coins and letter 3 two rubies. The 7 rubies of letter 6
        // are not among them.
        Assert.Equal((1300, 52, 2, 5), (home.FreeCoin, home.FreeRuby, home.Star, home.Churros));
        Assert.Equal([2, 4, 6], _account.Letters.Select(letter => letter.LetterNo));
    }

    /// <summary>
    /// A present adds a churro and names its sender, so that the game can offer to send one back. A
    /// request costs the player nothing and leaves the sender empty, since receiving it was the
    /// answer.
    /// </summary>
    [Theory]
    [InlineData(PBLetterType.Present, 6, "juno")]
    [InlineData(PBLetterType.Request, 5, "")]
    public void A_friend_who_gave_something_can_be_answered(PBLetterType type, int churros, string friend)
    {
        Player.MeetFriends("mina");
        Player.Send(type, "churros", 1, Juno);
        var letter = Player.LookIntoLetterBox()[^1];
        Assert.Equal((Juno.Name, Juno.Picture), (letter.SenderName, letter.SenderProfileUrl));
        var reply = Player.ReceiveLetter(letter.LetterNo);
        Assert.Equal((letter.LetterNo, friend), (reply.LetterNo, reply.SenderId));
        Assert.Equal(churros, _account.Home.Churros);
        Assert.DoesNotContain(letter.LetterNo, _account.LetterFriends.Keys);
    }

    [Fact]
    public void Letters_run_out_even_those_from_before_they_did()
    {
        // The time span is the age of the letter, not what is left: of 168 hours, 160 have passed
        // and 8 remain.
        Player.Send(PBLetterType.Present, "churros", 1, Juno, TimeSpan.FromHours(160));
        Player.Send(PBLetterType.Present, "churros", 1, Juno);
        // Each step is added to the ones before. After 8 hours the older present is gone, after
        // 160 more the other one. At the last step a letter with the full 8760 hours is in the
        // box.
        foreach (var (hours, left) in new[] { (0, "8 168 8760"), (8, "160 8752"), (160, "8592"), (8592, "8760") })
        {
            _time.PassMinutes(hours * 60);
            Assert.Equal(left, string.Join(' ', Player.LookIntoLetterBox().Select(letter => letter.SecondsLeft() / 3600).Order()));
        }
        Assert.Empty(_account.LetterFriends);
    }

    [Theory]
    [InlineData(-30)]
    [InlineData(2)]
    public void A_start_with_a_wrong_clock_costs_nothing_that_was_earned_or_paid_for(int years)
    {
        var minutes = years * 365 * 24 * 60;
        // Sent while the clock is still right; the next two are sent under the wrong one.
        Player.Send(PBLetterType.CashPurchase, "hammer", 2);
        _time.PassMinutes(minutes);
        Player.Send(PBLetterType.ShopPurchase, "plus3", 5);
        Player.Send(PBLetterType.Present, "churros", 1, Juno);
        _time.PassMinutes(-minutes);
        // Whatever was earned or paid for has its full 365 days again, whichever way the clock was
        // wrong. A friend's letter dated in the future is cut to its usual 7 days.
        var letters = Player.LookIntoLetterBox().ToLookup(letter => letter.DaysLeft(), letter => letter.ItemId);
        Assert.Equal(["coin", "hammer", "plus3"], letters[365]);
        // What a friend wrote in the past has run out.
        Assert.Equal(years > 0 ? ["churros"] : [], letters[7]);
    }
}
