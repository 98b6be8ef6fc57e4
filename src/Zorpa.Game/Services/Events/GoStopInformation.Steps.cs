/*
 * Works out from the player's achievement records which steps of the current ladder are done, what
 * they add up to, and whether that sum is still to be shown. Without a current event there are no
 * steps, and the sums and step numbers come out as 0. TakePot changes state, so a second call for
 * the same climb gives 0.
 */
using PB.Enum;
using PB.Event;

namespace Zorpa;

/// <summary>How far up the ladder the player is.</summary>
public static partial class GoStopInformation
{
    private static IReadOnlyList<PBGostopEvent> Steps => CurrentGoStopEvent?.GostopEvent ?? [];

    public static void ClearAllState() => ClearState.Clear();

    /// <summary>What the player keeps by stopping now.</summary>
    public static int GetAccumulatedCoin() => Steps.Where(IsAchieved).Sum(step => step.ItemCount);

    /// <summary>The same, when the player hasn't been shown it yet, and 0 from then on.</summary>
    internal static int TakePot()
    {
        if (CurrentGoStopEvent?.EventMaster is not { EventNo: var no }) return 0;
        var record = UserAchievement.GetUserGoStopAchievementByEventNo(no);
        // Takes the entry out whatever it says, so a stop counts here once.
        var hasJustStopped = ClearState.Remove(no, out var outcome) && outcome == GoStopStageState.STOP;
        if (record is null || !(hasJustStopped || record.UserStatus == PBUserAchievementStatus.Progress)) return 0;
        // Leaving Progress is what keeps the next call from paying again.
        record.UserStatus = IsGoStopAllCleared() ? PBUserAchievementStatus.AllClear : PBUserAchievementStatus.Stop;
        return GetAccumulatedCoin();
    }

    /// <summary>
    /// Also true when there are no steps.
    /// </summary>
    public static bool IsGoStopAllCleared() => Steps.All(IsAchieved);

    public static int GetMinSeq() => Steps.Select(step => step.Seq).DefaultIfEmpty().Min();

    public static int GetMaxSeq() => Steps.Select(step => step.Seq).DefaultIfEmpty().Max();

    private static bool IsAchieved(PBGostopEvent step) =>
        CurrentGoStopEvent?.EventMaster is { } master
        && UserAchievement.GetUserGoStopAchievementByEventNoAndSeq(master.EventNo, step.Seq) is not null;
}
