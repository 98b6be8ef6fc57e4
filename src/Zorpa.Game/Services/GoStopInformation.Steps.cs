/*
 * Works out the climb by matching the current event's steps with the player's achievement records,
 * while the step begun last is stored separately and only decides which step comes next.
 */
using PB.Event;

namespace Zorpa;

/// <summary>How far up the ladder the player is.</summary>
public static partial class GoStopInformation
{
    /// <summary>The step that was begun last.</summary>
    public static PBGostopEvent? CurrentGoStopStage
    {
        get => Host.Current.Service<Climb>().Step;
        set => Host.Current.Service<Climb>().Step = value;
    }

    /// <summary>
    /// Empty, not null, without an event, so the coins then sum to 0.
    /// </summary>
    private static IReadOnlyList<PBGostopEvent> Steps => CurrentGoStopEvent?.GostopEvent ?? [];

    public static void ClearAllState() => ClearState.Clear();

    /// <summary>What the player keeps by stopping now.</summary>
    public static int GetAccumulatedCoin() => Steps.Where(IsAchieved).Sum(step => step.ItemCount);

    /// <summary>
    /// Also true when there are no steps, as All finds none that fails.
    /// </summary>
    public static bool IsGoStopAllCleared() => Steps.All(IsAchieved);

    /// <summary>Null at the top.</summary>
    public static PBGostopEvent? GetNextStageData() => CurrentGoStopStage is { } current ? Steps.Step(current.Seq + 1) : null;

    /// <summary>
    /// Min throws on an empty list, as does Max below, so an event with steps must be set first.
    /// </summary>
    public static int GetMinSeq() => Steps.Min(step => step.Seq);

    public static int GetMaxSeq() => Steps.Max(step => step.Seq);

    /// <summary>
    /// A record for this event number and Seq is enough; its status isn't looked at.
    /// </summary>
    private static bool IsAchieved(PBGostopEvent step) =>
        CurrentGoStopEvent?.EventMaster is { } master
        && UserAchievement.GetUserGoStopAchievementByEventNoAndSeq(master.EventNo, step.Seq) is not null;

    private sealed class Climb
    {
        public PBGostopEvent? Step { get; set; }
    }
}
