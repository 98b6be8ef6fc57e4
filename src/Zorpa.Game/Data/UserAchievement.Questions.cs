/*
 * Answers questions about the player's event progress from the lists that the update methods fill.
 * The diff compares the current records with the copy that PreserveAchievementData takes before an
 * update, so it must be asked after that update and before the next. A step without an earlier
 * record counts from 0: a new step at 3 is reported as 0 to 3, a new one at 0 not at all. Go-stop
 * and jewel box records have no such copy and don't appear in it.
 */
using PB.Event;

namespace Zorpa;

public static partial class UserAchievement
{
    public static PBUserAchievementEvent? GetUserAchievementByEventNo(int eventNo) => CurrentAchievementData.Record(eventNo);

    /// <summary>
    /// Null when the event has no record, and also when its record lacks this step.
    /// </summary>
    public static PBUserAchievement? GetUserAchievementByEventNoAndSeq(int eventNo, int seq) =>
        GetUserAchievementByEventNo(eventNo)?.UserAchievement.Step(seq);

    public static PBUserAchievementEvent? GetUserGoStopAchievementByEventNo(int eventNo) => GoStopEventList.Record(eventNo);

    /// <summary>
    /// After the player falls off the ladder the record stays but has no steps, so this gives null
    /// while the lookup by event still finds the record.
    /// </summary>
    public static PBUserAchievement? GetUserGoStopAchievementByEventNoAndSeq(int eventNo, int seq) =>
        GetUserGoStopAchievementByEventNo(eventNo)?.UserAchievement.Step(seq);

    public static PBUserAchievementEvent? GetUserJewelBoxAchievementByEventNo(int eventNo) => JewelBoxEventList.Record(eventNo);

    public static PBUserAchievement? GetUserJewelBoxAchievementByEventNoAndSeq(int eventNo, int seq) =>
        GetUserJewelBoxAchievementByEventNo(eventNo)?.UserAchievement.Step(seq);

    /// <summary>The steps that the last stage moved, as they were and as they are.</summary>
    public static List<UserAchievementDiff> GetAchievementDiff() =>
    [
        .. from record in CurrentAchievementData
           let before = PrevAchievementData.Record(record.EventNo)
           from step in record.UserAchievement
           let stepBefore = before?.UserAchievement.Step(step.Seq) ?? new PBUserAchievement { Seq = step.Seq }
           where stepBefore.Count != step.Count
           select new UserAchievementDiff(record, stepBefore, step),
    ];

    /// <summary>The steps that count a kind of bubble which the running stage has popped.</summary>
    public static List<PBUserAchievement> GetAffectedByCurrentStageAchievements()
    {
        // A set, as it is asked once per step, and a kind popped many times needs to count only
        // once.
        var popped = Game.Pops.GetAccumulatedGameResult().Select(bonus => bonus.BubbleType).ToHashSet();
        return
        [
            .. from record in CurrentAchievementData
               from step in record.UserAchievement
               let master = EventManager.GetAchievementEventSubMaster(record.EventNo, step.Seq)
               where master is not null && popped.Contains(master.SubType)
               select step,
        ];
    }
}
