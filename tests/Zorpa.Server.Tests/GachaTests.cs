/*
 * Checks the calls that bring visitors: their odds, the weekly change of guests, prices and
 * refusals, and what comes along with a visitor. Gachas answers what is on offer on a day and
 * draws from the odds, while Player.CallVisitor takes the price and changes the account. The tests
 * read the content that the server itself is set up with, so they also hold that data to its
 * rules. Each access to Player takes the time from _time anew.
 */
using PB.Character;
using PB.Enum;
using PB.Home;
using PB.Mission;

namespace Zorpa.Backend.Tests;

public sealed class GachaTests
{
    private const int Usual = 300_000;

    private static readonly Tables Tables = new(new ServerSettings().Content);
    private static readonly Gachas Gachas = new(Tables);

    private readonly MovableTime _time = new();
    private readonly Account _account = NewAccount.Create();

    private Player Player => new("1", _account, Tables, _time.GetUtcNow());
    private PBHomeResponse Home => _account.Home;

    /// <summary>Every lot is drawn once, so the shares are exactly those that players read.</summary>
    [Fact]
    public void Visitors_come_as_often_as_the_game_says()
    {
        // Four steps of a week each, because the guests change weekly.
        for (var day = Player.Today; day < Player.Today.AddDays(28); day = day.AddDays(7))
            foreach (var gacha in Gachas.On(day))
            {
                var odds = Gachas.Odds(gacha);
                // With shares of 3 and 7, the lots 0 to 9 would have to give exactly 3 and 7
                // visitors. Drawing at random would only come near that.
                var drawn = Enumerable.Range(0, odds.Total()).CountBy(lot => Gachas.Draw(odds, lot)).ToDictionary();
                Assert.Equal(odds.ToDictionary(row => row.CharId, row => row.CharProb), drawn);
            }
    }

    [Fact]
    public void Guests_change_on_Mondays_at_four_in_Korea_and_their_event_with_them()
    {
        // To Monday, one minute before four in Korea. The cast drops any part of a minute.
        _time.PassMinutes((int)(new DateTimeOffset(2030, 1, 7, 3, 59, 0, TimeSpan.FromHours(9)) - _time.GetUtcNow()).TotalMinutes);
        var old = Gachas.On(Player.Today).First();
        _time.PassMinutes(1);
        var guests = Gachas.On(Player.Today).First();
        // The old event ends on the date on which the new one starts, so no gap is left between
        // them.
        Assert.Equal((true, old.EventMaster.EndDate), (guests.GachaNo != old.GachaNo, guests.EventMaster.StartDate));
        Assert.Equal(ErrorCode.EventOver, Refuse(old.EventMaster.EventNo, "gacha_coin"));
        Assert.Equal("gacha/banner_friends", Gachas.On(Player.Today).Last().EventMaster.ImageUrl("en"));
    }

    [Theory]
    [InlineData(1, "gacha_ruby", 1303)]
    [InlineData(Usual, "ruby_10", 1303)]
    [InlineData(Usual, "gacha_coin", 1808)]
    public void Who_asks_for_the_wrong_thing_or_can_not_pay_gets_nobody(int eventNo, string billingId, int code)
    {
        // A copy, because Home is changed in place and would otherwise be compared with itself.
        var before = Home.Clone();
        Assert.Equal(code, (int)Refuse(eventNo, billingId));
        Assert.Equal(before, Home);
    }

    /// <summary>Whom the game announces as rare is.</summary>
    [Fact]
    public void Each_call_brings_one_visitor_for_its_price_as_good_as_was_said_before()
    {
        // Enough for exactly 200 calls at 15 rubies each.
        Home.FreeRuby = 15 * 200;
        int? announced = null;
        for (var calls = 1; calls <= 200; calls++)
        {
            var reply = Player.CallVisitor(Usual, "gacha_ruby");
            var grade = Tables.Characters.First(row => row.char_id == reply.GachaCharId).grade;
            // Nothing is announced before the first call, so its grade is compared with itself;
            // from the second on, the promise of the call before counts.
            Assert.Equal(announced ?? grade, grade);
            // After the first call 15 * 199 = 2985 rubies are left, and after the last none. Coins
            // are not touched.
            Assert.Equal((15 * (200 - calls), Home.FreeCoin), (reply.FreeRuby, reply.FreeCoin));
            announced = reply.NextGachaGrade;
        }
    }

    [Fact]
    public void Who_has_learnt_everything_brings_a_present_by_letter()
    {
        // So many of each that no visitor has anything left to learn, whoever is drawn.
        foreach (var visitor in Tables.Characters) Own(visitor.char_id!, amount: 1000);
        var before = Home.UserCharacters.Clone();
        var reply = Player.CallVisitor(Usual, "gacha_ruby");
        // The present depends on the grade of the visitor who came, which is known only after the
        // call.
        var present = Tables.GachaPresents[Tables.Characters.First(row => row.char_id == reply.GachaCharId).grade];
        var letter = _account.Letters[^1];
        Assert.Equal((PBLetterType.GachaEvent, present.reward_id, present.reward_count), (letter.LetterType, letter.ItemId, letter.ItemCount));
        Assert.Equal((true, before), (reply.IsReceivedLetter, Home.UserCharacters));
    }

    /// <summary>Those from the time when no saucer flew, too.</summary>
    [Fact]
    public void Each_ticket_calls_a_visitor_out_of_a_letter_of_its_own()
    {
        Home.UserItems.Add(new PB.Item.PBUserItem { ItemId = "gacha_ticket", Amount = 2 });
        // Tickets lying among the items become letters here, while Send splits its three by
        // itself. That makes 2 + 3 = 5 letters with one ticket each, and the item stays in the
        // list with an amount of 0.
        Player.PostTickets();
        Player.Send(PBLetterType.StageGroupReward, "gacha_ticket", 3);
        var tickets = _account.Letters.Where(letter => letter is { ItemId: "gacha_ticket", ItemCount: 1 }).ToList();
        Assert.Equal((5, 0), (tickets.Count, Home.UserItems[0].Amount));

        foreach (var ticket in tickets)
        {
            var reply = Player.ReceiveLetter(ticket.LetterNo);
            Assert.Contains(Home.UserCharacters, visitor => visitor.CharId == reply.GachaCharId);
        }
        // One visitor was there from the start and each ticket added one. The letter that remains
        // is not one of the tickets.
        Assert.Equal((1 + 5, 1), (Home.UserCharacters.Sum(visitor => visitor.Amount), _account.Letters.Count));
    }

    [Fact]
    public void The_first_newcomer_wishes_to_get_to_know_somebody_at_once()
    {
        Home.FreeRuby = 15 * 100;
        var missions = new List<PBUserMission>();
        for (var calls = 0; calls < 100; calls++)
            if (Player.CallVisitor(Usual, "gacha_ruby").CharTutorialMission is { } mission) missions.Add(mission);
        // A hundred calls, yet only one of them may bring such a mission.
        var wish = Assert.Single(missions);
        Assert.Equal((PBMissionType.Character, true), (wish.MissionType, _account.Contents.Offers(wish, _time.GetUtcNow().UtcDateTime)));
        // Renewing the missions must not sweep away the wish that was just added.
        Player.RenewMissions();
        Assert.Contains(wish, _account.Contents.UserMission);
    }

    private void Own(string id, int amount)
    {
        // Sets the amount and does not add to it.
        if (Home.UserCharacters.FirstOrDefault(visitor => visitor.CharId == id) is { } known) known.Amount = amount;
        else Home.UserCharacters.Add(new PBUserCharacter { CharId = id, Amount = amount });
    }

    /// <summary>
    /// Fails if the call goes through, so a test that uses it also proves that there was a refusal.
    /// </summary>
    private ErrorCode Refuse(int eventNo, string billingId) =>
        Assert.Throws<Refusal>(() => Player.CallVisitor(eventNo, billingId)).Code;
}
