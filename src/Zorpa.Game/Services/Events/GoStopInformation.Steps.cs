using PB.Event;

namespace Zorpa;

/// <summary>How far up the ladder the player is.</summary>
public static partial class GoStopInformation
{
    private static IReadOnlyList<PBGostopEvent> Steps => CurrentGoStopEvent?.GostopEvent ?? [];

    public static void ClearAllState() => ClearState.Clear();

    /// <summary>What the player keeps by stopping now.</summary>
    public static int GetAccumulatedCoin() => Steps.Where(IsAchieved).Sum(step => step.ItemCount);

    public static bool IsGoStopAllCleared() => Steps.All(IsAchieved);

    public static int GetMinSeq() => Steps.Select(step => step.Seq).DefaultIfEmpty().Min();

    public static int GetMaxSeq() => Steps.Select(step => step.Seq).DefaultIfEmpty().Max();

    private static bool IsAchieved(PBGostopEvent step) =>
        CurrentGoStopEvent?.EventMaster is { } master
        && UserAchievement.GetUserGoStopAchievementByEventNoAndSeq(master.EventNo, step.Seq) is not null;
}
