/*
 * Tests daily presents, feats, stamp cards and jewel boxes directly on Player, without a server.
 * The constructor moves the clock to a day on which these events begin; tests then let time pass,
 * call Attend or Count, and look at records, the account and its letters. Player is built anew at
 * each use from the shared account and clock, and building it also sends letters for events that
 * have ended. Most numbers depend on this order of steps.
 */
using PB.Enum;
using PB.Event;
using PB.Stage;
using static PB.Enum.PBAchievementType;

namespace Zorpa.Backend.Tests;

/// <summary>Presents for each day, and events that count what players do.</summary>
public sealed class EventTests
{
    /// <summary>
    /// In minutes, as PassMinutes takes them.
    /// </summary>
    private const int Minute = 1, Hour = 60, Day = 24 * Hour;

    private static readonly Tables Tables = new(new ServerSettings().Content);

    private readonly Account _account = NewAccount.Create();
    private readonly MovableTime _time = new();

    /// <summary>Somebody for whom events have begun, on a Monday at noon in Korea, when all of these begin together.</summary>
    public EventTests()
    {
        _account.Home.MaxStageNo = 5;
        // Letters of a new account would otherwise turn up among the presents.
        _account.Letters.Clear();
        // Noon is well away from the change of day at four. From there days pass until a stamp
        // card runs that didn't run the day before, which is its first day.
        GoTo(new DateTime(2030, 5, 1, 12, 0, 0));
        while (StampCards.All.On(Player.Today.AddDays(-1)) is not null || StampCards.All.On(Player.Today) is null) _time.PassMinutes(Day);
    }

    /// <summary>
    /// Reading this is not without effect: with the clock past an event's end, it sends what was
    /// reached and not taken. That is why some tests just write "_ = Player".
    /// </summary>
    private Player Player => new("1", _account, Tables, _time.GetUtcNow());

    /// <summary>
    /// Reading empties the box, so each comparison sees the letters since the last one, and a
    /// second read gives an empty text.
    /// </summary>
    private string Letters
    {
        get
        {
            var letters = string.Join(' ', _account.Letters.Select(letter => $"{letter.ItemId}:{letter.ItemCount}"));
            _account.Letters.Clear();
            return letters;
        }
    }

    /// <summary>
    /// These three hold while the events run; afterwards there is nothing to find, so tests that go
    /// past the end keep the event or its number first.
    /// </summary>
    private PBAchievementEventMaster Feats => Player.Running(Achievements.All)!;
    private PBStampEventMaster Card => Player.Running(StampCards.All)!;
    private PBJewelBoxEventMaster Boxes => Player.Running(JewelBoxes.All)!;

    [Fact]
    public void Each_day_brings_one_present_and_days_turn_at_four_in_Korea()
    {
        GoTo(new DateTime(2030, 6, 1, 3, 59, 0));
        var seen = new List<(int, bool)>();
        // From 3:59 on 1 June: day 1 of May's presents, the same day again, 4:00 with day 1 of
        // June's, 3:59 the next morning still the same day, 4:00 with day 2, and nine days later
        // day 3. Missed days are not counted.
        foreach (var minutes in (int[])[0, 0, Minute, Day - Minute, Minute, 9 * Day])
        {
            _time.PassMinutes(minutes);
            Player.Attend();
            var record = _account.Contents.UserAttendanceEvent[^1];
            seen.Add((record.UserEventDay, record.RewardChecked));
        }
        // The last minute of May still is a day of May.
        Assert.Equal([(1, true), (1, false), (1, true), (1, false), (2, true), (3, true)], seen);
        Assert.Equal("coin:300 coin:300 item_in_hammer:1 churros:3", Letters);
        // The first call falls on a day already attended. The next four bring presents 4 to 7, and
        // the last brings none, as there are seven.
        for (var day = 0; day < 6; day++, _time.PassMinutes(Day)) Player.Attend();
        Assert.Equal("ruby:3 item_out_rainbow:1 coin:900 ruby:10", Letters);
        Assert.All(_account.Contents.UserAttendanceEvent, record => Assert.False(record.RewardChecked));
    }

    [Theory]
    [InlineData(-30)]
    [InlineData(2)]
    public void A_start_with_a_wrong_clock_begins_no_event_anew(int years)
    {
        Player.Attend();
        // One short of the 20 that the first feat asks for; the win after the clock is right again
        // has to complete it.
        Player.Count(StageClear, 19);
        var minutes = years * 365 * Day;
        _time.PassMinutes(minutes);
        Player.Attend();
        Player.Count(StageClear);
        _time.PassMinutes(-minutes);
        Player.Attend();
        Player.Count(StageClear);
        // The return goes on with day 2 instead of starting again at 1.
        Assert.Equal(2, _account.Contents.UserAttendanceEvent.Record(Player.Running(Attendance.All)!.EventMaster.EventNo)!.UserEventDay);
        Assert.Equal("ruby", Player.TakeAchievementReward(Feats.EventMaster.EventNo, 1).ItemId);
        // What was on the card came by letter meanwhile, and comes no second time.
        _account.Letters.Clear();
        // The end is in UTC but is read as Korean time here, so one day later is really 15 hours
        // after the end.
        GoTo(Feats.EventMaster.EndDate.ToDateTime().AddDays(1));
        _ = Player;
        // With the clock ahead the card had ended, and its prize was sent then. With the clock
        // behind it hadn't, so the prize comes now.
        Assert.Equal(years > 0 ? "" : "coin:600", Letters);
    }

    [Fact]
    public void Offers_come_forward_only_on_days_without_a_present()
    {
        _account.Home.MaxStageNo = 10;
        var seen = new HashSet<(bool HasPresent, bool HasOffer)>();
        for (var day = 0; day < 60; day++, _time.PassMinutes(Day))
        {
            Player.Attend();
            // Letters is read once a day, so it tells whether this day brought a present.
            seen.Add((Letters != "", Sales.For(Player).Any(offer => offer.Placement == PBPopupEventPlacementType.Home)));
        }
        // The pair with both a present and an offer must be missing; false sorts before true.
        Assert.Equal([(false, false), (false, true), (true, false)], seen.Order());
    }

    [Fact]
    public void Newcomers_are_left_alone_by_events()
    {
        // One stage below the 5 at which events begin, so neither presents nor counts are
        // recorded.
        _account.Home.MaxStageNo = 4;
        Player.Attend();
        Player.Count(StageClear, 100);
        Assert.Equal((0, 0, ""), (_account.Contents.UserAttendanceEvent.Count, Player.Records.Count(), Letters));
    }

    [Fact]
    public void A_feat_can_ask_for_one_kind_only()
    {
        var feat = Feats.AchievementEvent.First(feat => feat.SubType == "Durva");
        Player.Count([Popped("Wenri", 7), Popped("Durva", 5)]);
        // Of the twelve popped, the five of the kind named by the feat count.
        Assert.Equal(5, Player.Records.Record(Feats.EventMaster.EventNo)!.UserAchievement.Step(feat.Seq)!.Count);
    }

    [Fact]
    public void What_a_stage_popped_counts_for_everything_that_asks_for_it_up_to_its_goal()
    {
        // Both balls add up to 1000, which counts in full for the feat but stops at the goals of
        // 800 for the stamp and 150 for the box. The 0 must not create a step, and neither must
        // the feat whose kind wasn't popped.
        Player.Count([Popped("Wenri", 700), Popped("Gavri", 300), Popped("MegaBomb", 2), Popped("Leaf", 7), Popped("Box", 0)]);
        Assert.Equal(
            [(BallCollectCount, 1000), (BombUseCount, 2), (ObjectCollectCount, 7)],
            Player.Records.Record(Feats.EventMaster.EventNo)!.UserAchievement.Select(step => (Feats.AchievementEvent.Step(step.Seq)!.AchievementType, step.Count)));
        Assert.Equal([800, 2, 2, 7], Player.Records.Record(Card.EventMaster.EventNo)!.UserAchievement.Select(step => step.Count));
        Assert.Equal([150], Player.Records.Record(Boxes.EventMaster.EventNo)!.UserAchievement.Select(step => step.Count));
    }

    /// <summary>A feat's prize is there at once, that of a stamp lies in the letter box.</summary>
    [Fact]
    public void A_prize_is_given_once_and_only_for_what_was_done()
    {
        var (feats, card) = (Feats.EventMaster.EventNo, Card.EventMaster.EventNo);
        Player.Count(StageClear, 19);
        Assert.Equal(ErrorCode.OutOfDate, Refuse(() => Player.TakeAchievementReward(feats, 1)));
        Player.Count(StageClear);
        var rubies = _account.Home.FreeRuby;
        // The pair is worked out from left to right, so the reward is taken before the rubies are
        // compared.
        Assert.Equal(("ruby", 5), (Player.TakeAchievementReward(feats, 1).ItemId, _account.Home.FreeRuby - rubies));
        Assert.Equal("coin", Player.TakeStampReward(card, 5).ItemId);
        // The feat's rubies went straight to the account, so the stamp's coins are the one letter.
        Assert.Equal("coin:600", Letters);

        // Taken before, nothing to take, no such stamp.
        Assert.Equal(ErrorCode.OutOfDate, Refuse(() => Player.TakeAchievementReward(feats, 1)));
        foreach (var seq in (int[])[5, 1, 99]) Assert.Equal(ErrorCode.OutOfDate, Refuse(() => Player.TakeStampReward(card, seq)));
        Assert.Equal(ErrorCode.OutOfDate, Refuse(() => Player.HandInCard(card)));
        // The number before belongs to no card that is running, which gives another code than a
        // card that isn't full.
        Assert.Equal(ErrorCode.EventOver, Refuse(() => Player.HandInCard(card - 1)));
        Fill(card, Card.AchievementEvent);
        Player.HandInCard(card);
        // Handing in sends the card's own prizes; stamps that were filled but not taken are not
        // among these letters.
        Assert.Equal(string.Join(' ', Card.StampReward.Select(prize => $"{prize.ItemId}:{prize.ItemCount}")), Letters);
        Assert.Equal(ErrorCode.OutOfDate, Refuse(() => Player.HandInCard(card)));
    }

    [Fact]
    public void Boxes_open_one_after_the_other()
    {
        var no = Boxes.EventMaster.EventNo;
        foreach (var box in Boxes.JewelBoxEvent)
        {
            // At the first box there may be no record yet, and the first box must still be the
            // current one.
            Assert.Equal(box, Boxes.CurrentBox(Player.Records.Record(no)));
            // What is done while a box waits to be opened doesn't count for the next one.
            for (var times = 0; times < 2; times++) Player.Count(box.AchievementType, box.Goal);
            Assert.Equal(box.ItemId, Player.OpenJewelBox(no, box.Seq).ItemId);
            Assert.Equal(ErrorCode.OutOfDate, Refuse(() => Player.OpenJewelBox(no, box.Seq)));
        }
        // With every box opened, further counting must not begin a step that was never rewarded.
        Player.Count(BallCollectCount, 10_000);
        Assert.All(Player.Records.Record(no)!.UserAchievement, step => Assert.True(step.Rewarded));
    }

    [Fact]
    public void What_was_reached_and_not_taken_comes_by_letter_when_the_event_is_over()
    {
        // Kept because Card finds nothing once the event is over.
        var card = Card;
        Fill(card.EventMaster.EventNo, card.AchievementEvent);
        Player.TakeStampReward(card.EventMaster.EventNo, 3);
        _account.Letters.Clear();
        // Nine hours turn the UTC end into Korean time, and a minute less is the last one in which
        // the card runs. Its open prizes must not be sent yet.
        GoTo(card.EventMaster.EndDate.ToDateTime().AddHours(9).AddMinutes(-1));
        _ = Player;
        Assert.Equal("coin:200", Letters);
        _time.PassMinutes(1);
        Assert.Equal(ErrorCode.EventOver, Refuse(() => Player.TakeStampReward(card.EventMaster.EventNo, 5)));
        // Stamp 3 was taken before, so it is missing here; the other prizes and that of the full
        // card come together.
        Assert.Equal($"coin:600 ruby:5 {card.StampReward[0].ItemId}:{card.StampReward[0].ItemCount}", Letters);
        _ = Player;
        Assert.Equal("", Letters);
    }

    /// <summary>By then only events have stages to win, each of them once.</summary>
    [Fact]
    public void Nothing_asks_for_more_than_there_is_to_do_after_the_last_main_stage()
    {
        foreach (var (header, feats) in new (PBEventMaster, IEnumerable<IFeat>)[]
            { (Feats.EventMaster, Feats.AchievementEvent), (Card.EventMaster, Card.AchievementEvent), (Boxes.EventMaster, Boxes.JewelBoxEvent) })
        {
            var (start, end) = (GameDay.Of(header.StartDate.ToDateTimeOffset()), GameDay.Of(header.EndDate.ToDateTimeOffset()));
            // The day on which the event ends is left out.
            var days = Enumerable.Range(0, end.DayNumber - start.DayNumber).Select(start.AddDays).ToList();
            // An event is found on each of its days, so it is counted once by its number; days
            // without one give null, which OfType drops.
            var ladders = days.Select(OldOak.All.On).OfType<PBGostopEventMaster>().DistinctBy(ladder => ladder.EventMaster.EventNo).ToList();
            var palaces = days.Select(WinterPalace.All.On).OfType<PBLimitRewardEventMaster>().DistinctBy(palace => palace.EventMaster.EventNo);
            var weeks = days.Select(Challenges.All.On).OfType<PBEventMaster>().DistinctBy(week => week.EventNo);
            // The most that can be won: the steps of each ladder, the stages of each palace, and
            // one group for each week that the event touches.
            var stages = ladders.Sum(ladder => ladder.GostopEvent.Count) + palaces.Sum(palace => palace.StageNo.Count)
                + weeks.Count() * PBExtraStageResponse.GroupSize;
            Assert.All(feats.Where(feat => feat.AchievementType == StageClear), feat => Assert.InRange(feat.Goal, 1, stages));
            // A ladder counts as one play, so no goal may exceed the number of ladders.
            Assert.All(feats.Where(feat => feat.AchievementType == GostopPlay), feat => Assert.InRange(feat.Goal, 1, ladders.Count));
        }
    }

    private static PBBubbleBonus Popped(string name, int count) => new() { BubbleType = name, Count = count };

    private static ErrorCode Refuse(Action ask) => Assert.Throws<Refusal>(ask).Code;

    /// <param name="korea">As clocks there show it.</param>
    private void GoTo(DateTime korea) =>
        _time.PassMinutes((new DateTimeOffset(DateTime.SpecifyKind(korea, DateTimeKind.Unspecified), TimeSpan.FromHours(9)) - _time.GetUtcNow()).TotalMinutes);

    /// <summary>Does everything that the card asks for.</summary>
    private void Fill(int eventNo, IEnumerable<IFeat> feats)
    {
        foreach (var feat in feats)
        {
            // Worked out anew for each feat, because counting for one can move others that ask for
            // the same. With a goal of 20 and 19 done, 1 is added; without a record the whole goal
            // is.
            var missing = feat.Goal - (Player.Records.Record(eventNo)?.UserAchievement.Step(feat.Seq)?.Count ?? 0);
            if (missing > 0) Player.Count(feat.AchievementType, missing);
        }
    }
}
