/*
 * Climbs a ladder of three steps and checks after each one the coins gathered, the step that
 * follows and whether the ladder is done.
 */
using PB.Event;

namespace Zorpa.Tests;

public sealed class GoStopTests : GameTest
{
    [Fact]
    public void Every_cleared_step_of_a_ladder_adds_to_what_the_player_keeps()
    {
        var record = new PBUserAchievementEvent { EventNo = 4 };
        UserAchievement.GoStopEventList.Add(record);
        GoStopInformation.CurrentGoStopEvent = new PBGostopEventMaster
        {
            EventMaster = new PBEventMaster { EventNo = 4 },
            GostopEvent = { Step(1, 100), Step(2, 200), Step(3, 400) },
        };
        // The coins add up from 100 over 100 + 200 = 300 to 300 + 400 = 700, and after the third
        // step none follows.
        foreach (var (seq, coins, next) in new[] { (1, 100, 2), (2, 300, 3), (3, 700, (int?)null) })
        {
            Assert.False(GoStopInformation.IsGoStopAllCleared());
            // The current stage carries no coins, so the sum has to come from the ladder's own
            // steps.
            GoStopInformation.CurrentGoStopStage = Step(seq, 0);
            record.UserAchievement.Add(new PBUserAchievement { Seq = seq });
            Assert.Equal((coins, next), (GoStopInformation.GetAccumulatedCoin(), GoStopInformation.GetNextStageData()?.Seq));
        }
        Assert.True(GoStopInformation.IsGoStopAllCleared());
    }

    private static PBGostopEvent Step(int seq, int coins) => new() { Seq = seq, ItemCount = coins };
}
