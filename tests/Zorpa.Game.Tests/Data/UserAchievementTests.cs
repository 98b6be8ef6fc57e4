/*
 * Covers the player's progress in events: sorting it by kind, merging what the server sends and
 * telling what changed. UserAchievement keeps its lists in static state and asks EventManager
 * which kind an event number belongs to, so events have to be published before progress can be
 * sorted. Progress for an unpublished event is set aside until CheckDumpData finds its event.
 */
using PB.Content;
using PB.Event;
using PB.Home;
using PB.Stage;

namespace Zorpa.Tests;

public sealed class UserAchievementTests : GameTest
{
    private const int Achievement = 7, Stamp = 8, GoStop = 9, JewelBox = 10, Unknown = 11;

    /// <summary>
    /// Runs before each test and publishes four of the numbers; Unknown is left out on purpose.
    /// </summary>
    public UserAchievementTests() => Publish(Achievement, Stamp, GoStop, JewelBox);

    [Fact]
    public void The_home_reply_sorts_the_players_progress_by_the_kind_of_its_event()
    {
        UserAchievement.SetUserEventData(new PBHomeResponse
        {
            UserAchievementEvent = { Record(Achievement), Record(GoStop), Record(Unknown), Record(Stamp), Record(JewelBox) },
        });
        // Stamp events share a list with achievements, in the order of the reply, while Unknown
        // appears in none of the three lists.
        Assert.Equal([Achievement, Stamp], UserAchievement.CurrentAchievementData.Select(record => record.EventNo));
        Assert.Equal(GoStop, Assert.Single(UserAchievement.GoStopEventList).EventNo);
        Assert.Equal(JewelBox, Assert.Single(UserAchievement.JewelBoxEventList).EventNo);
    }

    [Fact]
    public void A_won_stage_moves_some_steps_and_the_result_shows_which()
    {
        UserAchievement.SetUserAchievementData([Record(Achievement, (1, 3), (2, 0))]);
        // Steps are merged by Seq: step 1 keeps its 3 and step 2 goes from 0 to 1. The stamp
        // record is new, so its step 1 counts from 0 to 4, and its step 2 stays at 0 and is no
        // change to show.
        UserAchievement.UpdateUserAchievement(new PBGameEndResponse { Achievement = { Record(Achievement, (2, 1)), Record(Stamp, (1, 4), (2, 0)) } });

        Assert.Equal([(1, 3), (2, 1)], UserAchievement.GetUserAchievementByEventNo(Achievement)!.UserAchievement.Select(step => (step.Seq, step.Count)));
        Assert.Equal([(Achievement, 2, 0, 1), (Stamp, 1, 0, 4)], UserAchievement.GetAchievementDiff().Select(diff =>
            (diff.MainEvent.EventNo, diff.CurrentData.Seq, diff.PrevData.Count, diff.CurrentData.Count)));

        // A game without progress must empty the differences, or the result would show those of
        // the game before.
        UserAchievement.UpdateUserAchievement(new PBGameEndResponse());
        Assert.Empty(UserAchievement.GetAchievementDiff());
    }

    [Fact]
    public void A_ladder_begins_anew_when_the_server_or_the_player_says_so()
    {
        var records = new[] { Record(GoStop, (1, 1), (2, 1)), Record(JewelBox, (1, 1)) };
        UserAchievement.SetUserAchievementData(records);
        // A record without steps empties the GoStop ladder, but leaves the JewelBox steps as they
        // were.
        UserAchievement.UpdateClearAchievement([Record(GoStop), Record(JewelBox)]);
        Assert.Null(UserAchievement.GetUserGoStopAchievementByEventNoAndSeq(GoStop, 1));
        Assert.NotNull(UserAchievement.GetUserJewelBoxAchievementByEventNoAndSeq(JewelBox, 1));

        UserAchievement.UpdateClearAchievement([Record(GoStop, (1, 1))]);
        // ClearAllGoStopUserContent is told no event number, so the current event has to be set
        // first. The record itself remains; just its steps go.
        GoStopInformation.CurrentGoStopEvent = EventManager.GetGoStopEventMaster(GoStop);
        UserAchievement.ClearAllGoStopUserContent();
        Assert.Empty(UserAchievement.GetUserGoStopAchievementByEventNo(GoStop)!.UserAchievement);
    }

    [Fact]
    public void Progress_in_an_event_that_nobody_knows_yet_waits_for_it()
    {
        UserAchievement.UpdateClearAchievement([Record(Unknown, (1, 1))]);
        UserAchievement.UpdateClearAchievement([Record(Unknown, (1, 2))]);
        // The event is still not published, so the waiting progress must stay where it is.
        UserAchievement.CheckDumpData();
        Assert.Empty(UserAchievement.CurrentAchievementData);

        // EventInfo is replaced as a whole: Unknown takes the achievement's place, and number 7 is
        // no longer published.
        Publish(Unknown, Stamp, GoStop, JewelBox);
        UserAchievement.CheckDumpData();
        // The later of the two waiting records counts, so the step is at 2 and not at 1 + 2 = 3.
        Assert.Equal(2, UserAchievement.GetUserAchievementByEventNoAndSeq(Unknown, 1)!.Count);

        UserAchievement.CurrentAchievementData.Clear();
        // The waiting progress was used up the first time, so a second check does not bring it
        // back.
        UserAchievement.CheckDumpData();
        Assert.Empty(UserAchievement.CurrentAchievementData);
    }

    private static PBUserAchievementEvent Record(int eventNo, params (int Seq, int Count)[] steps) => new()
    {
        EventNo = eventNo,
        UserAchievement = { steps.Select(step => new PBUserAchievement { Seq = step.Seq, Count = step.Count }) },
    };

    private static void Publish(int achievement, int stamp, int goStop, int jewelBox) => EventManager.EventInfo = new PBContentResponse
    {
        AchievementEvent = new() { Event = { new PBAchievementEventMaster { EventMaster = new() { EventNo = achievement } } } },
        StampEvent = new() { Event = { new PBStampEventMaster { EventMaster = new() { EventNo = stamp } } } },
        GostopEvent = new() { Event = { new PBGostopEventMaster { EventMaster = new() { EventNo = goStop } } } },
        JewelBoxEvent = new() { Event = { new PBJewelBoxEventMaster { EventMaster = new() { EventNo = jewelBox } } } },
    };
}
