/*
 * Checks the rules for events on top of the protocol messages: their order, their kind and
 * pictures, the time they show, and how a player's progress is measured against the goals. The
 * masters describe an event and the user messages hold the progress, so most tests build one of
 * each and ask the master. The small helpers at the end make these messages with only the fields
 * that matter here.
 */
using Google.Protobuf.WellKnownTypes;
using PB.Content;
using PB.Enum;
using PB.Event;

namespace Zorpa.Tests;

public class EventTests
{
    /// <summary>
    /// It has to be UTC, because Timestamp.FromDateTime throws for any other kind.
    /// </summary>
    private static readonly DateTime Now = new(2030, 5, 1, 12, 0, 0, DateTimeKind.Utc);

    [Fact]
    public void Newest_events_come_first()
    {
        IEventMaster[] events =
        [
            new PBStampEventMaster(),
            new PBStampEventMaster { EventMaster = Header(4, starts: 100) },
            new PBGostopEventMaster { EventMaster = Header(9, starts: 100) },
            new PBPopupEventMaster { EventMaster = Header(1, starts: 200) },
        ];

        // The latest start comes first, and of two with the same start the higher number, so 9
        // comes before 4. An event without a header goes last, and is not found under number 0
        // either.
        Assert.Equal([1, 9, 4, null], events.NewestFirst().Select(master => master.EventMaster?.EventNo));
        Assert.Null(events.Master(0));
    }

    [Fact]
    public void Events_are_told_apart_by_their_number()
    {
        var content = new PBContentResponse
        {
            StampEvent = new PBStampEvent { Event = { new PBStampEventMaster { EventMaster = Header(3) } } },
            GostopEvent = new PB.Content.PBGostopEvent { Event = { new PBGostopEventMaster { EventMaster = Header(5) } } },
        };

        Assert.Equal(PBContentType.StampEventContent, content.KindOf(3));
        Assert.Equal(PBContentType.GostopEventContent, content.KindOf(5));
        Assert.Null(content.KindOf(4));
    }

    [Fact]
    public void Pictures_follow_the_language()
    {
        var header = new PBEventMaster();
        header.EventImage.Add([new() { Lang = "KO", Img = "k" }, new() { Lang = "JA", Img = "j" }]);

        // The language matches regardless of case. Without a picture for it the answer is empty,
        // not the picture of another language.
        Assert.Equal(("j", ""), (header.ImageUrl("ja"), header.ImageUrl("en")));
    }

    [Fact]
    public void A_gacha_that_stays_hides_its_end()
    {
        PBGachaEventMaster Ending(int days) =>
            new() { EventMaster = new PBEventMaster { EndDate = Timestamp.FromDateTime(Now.AddDays(days)) } };

        // An event that is over has a negative time left, which is not cut off at zero.
        Assert.Equal(TimeSpan.FromDays(-1), Ending(-1).EventMaster.TimeLeft(Now));
        // Up to and including 3650 days the time is shown. One day more, or no end date at all,
        // counts as staying.
        Assert.True(Ending(3650).ShowsTimeLeft(Now));
        Assert.False(Ending(3651).ShowsTimeLeft(Now));
        Assert.False(new PBGachaEventMaster { EventMaster = new PBEventMaster() }.ShowsTimeLeft(Now));
    }

    [Fact]
    public void A_card_is_complete_when_every_stamp_is_reached()
    {
        var card = new PBStampEventMaster { AchievementEvent = { Stamp(1, 10), Stamp(2, 3) } };

        Assert.False(card.IsComplete(null));
        // Each stamp of the card needs its own record, so a missing one counts as not reached.
        Assert.False(card.IsComplete(Record((1, 10, false))));
        Assert.False(card.IsComplete(Record((1, 10, true), (2, 2, false))));
        // Neither the order of the records nor the reward flag matters, and a count above the goal
        // is enough: 4 for a goal of 3.
        Assert.True(card.IsComplete(Record((2, 4, false), (1, 10, false))));
    }

    [Fact]
    public void Boxes_are_opened_one_after_the_other()
    {
        var boxes = new PBJewelBoxEventMaster { JewelBoxEvent = { Box(1, 5), Box(2, 10), Box(3, 10) } };

        // The current box is the first whose reward has not been taken, so box 2 stays current
        // with 12 of 10 until it is opened. When all are opened the last one remains, and the
        // result is not null.
        Assert.Equal(1, boxes.CurrentBox(null)!.Seq);
        Assert.Equal(2, boxes.CurrentBox(Record((1, 5, true)))!.Seq);
        // More than enough is still to be opened.
        Assert.Equal(2, boxes.CurrentBox(Record((1, 5, true), (2, 12, false)))!.Seq);
        Assert.Equal(3, boxes.CurrentBox(Record((1, 5, true), (2, 10, true), (3, 10, true)))!.Seq);
    }

    [Theory]
    [InlineData(0, true)]
    [InlineData(9, true)]
    [InlineData(10, false)]
    public void Inviting_runs_until_the_last_reward(int invited, bool isRunning)
    {
        var master = new PBInviteEventMaster { EventBadge = true, RewardInfoList = { Invite(5), Invite(10) } };

        // The event ends with the highest step: 9 of 10 still runs, 10 does not. With no rewards
        // at all there is no badge, even if the master asks for one.
        Assert.Equal((isRunning, isRunning), (master.IsRunning(invited), master.ShowsBadge(invited)));
        Assert.False(new PBInviteEventMaster { EventBadge = true }.ShowsBadge(invited));
    }

    [Fact]
    public void Wins_count_for_one_event_and_bring_the_rewards_of_all_steps()
    {
        var master = new PBVictoryEventMaster { EventMaster = Header(42), RewardInfoList = { Win("a", 3), Win("b", 1) } };
        var run = new PBUserVictoryEvent { EventNo = 42, SuccessiveWinCount = 2 };

        run.ContinueIn(42);
        // Steps go by place in the list and not by the count in the reward: RewardOf(1) is "a",
        // whose count is 3, and RewardOf(3) is null.
        Assert.Equal(["a", "b"], master.RewardsUpTo(run.SuccessiveWinCount).Select(reward => reward.ItemId));
        Assert.Equal(("a", null), (master.RewardOf(1)!.ItemId, master.RewardOf(3)));
        Assert.True(master.Accepts(run) && master.Accepts(null));

        // Another event takes over the run and starts at 0 wins, after which the master of event
        // 42 refuses it. A player without any run is accepted.
        run.ContinueIn(43);
        Assert.Equal((43, 0), (run.EventNo, run.SuccessiveWinCount));
        Assert.False(master.Accepts(run));
    }

    [Fact]
    public void Progress_in_a_limited_event_is_taken_over_in_place()
    {
        var held = new PBUserLimitRewardEvent { EventNo = 7, CurrentLimitCount = 9, StageNo = { 5 } };
        var newer = new PBUserLimitRewardEvent { EventNo = 7, StageNo = { 1, 2 }, AllClearRewarded = true };

        held.Take(newer);

        // The held object must equal the newer one in full: stage 5 is gone and the count of 9 is
        // back at 0. A protobuf merge would keep both.
        Assert.Equal(newer, held);
    }

    /// <summary>
    /// The start date is set even when it is 0, so such a header differs from a missing one.
    /// </summary>
    private static PBEventMaster Header(int no, long starts = 0) =>
        new() { EventNo = no, StartDate = new Timestamp { Seconds = starts } };

    private static PBUserAchievementEvent Record(params (int Seq, int Count, bool Rewarded)[] steps) => new()
    {
        UserAchievement = { steps.Select(s => new PBUserAchievement { Seq = s.Seq, Count = s.Count, Rewarded = s.Rewarded }) },
    };

    private static PB.Event.PBAchievementEvent Stamp(int seq, int goal) => new() { Seq = seq, Goal = goal };

    private static PB.Event.PBJewelBoxEvent Box(int seq, int goal) => new() { Seq = seq, Goal = goal };

    private static PBInviteEventReward Invite(int count) => new() { InviteCount = count };

    private static PBVictoryEventReward Win(string itemId, int count) => new() { ItemId = itemId, SuccessiveWinCount = count };
}
