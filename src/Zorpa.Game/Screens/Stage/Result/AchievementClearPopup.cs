/*
 * Lists the feats that moved, one section for each event. Sections and headers are built from the
 * same grouped list, so each header stands above its own feats.
 */
using PB.Event;

namespace Zorpa;

/// <summary>What a stage has brought forward, event by event.</summary>
[Bundleable("Ingame_ClearAchievement")]
public sealed partial class AchievementClearPopup : BaseUI
{
    [Authored] private SectionedVerticalScrollList _achievementList = null!;

    /// <summary>What is complete now comes first.</summary>
    protected override void OnShow()
    {
        var events = UserAchievement.GetAchievementDiff().Where(diff => diff.Feat is not null).GroupBy(diff => diff.MainEvent.EventNo).ToList();
        _achievementList.InitScrollView(
            [.. events.Select(steps => steps.OrderByDescending(diff => diff.IsJustReached).ToList())],
            headers: [.. events.Select(steps => HeaderOf(steps.Key))]);
    }

    /// <summary>
    /// Achievement events are searched first, then stamp events; one of them must know the number.
    /// </summary>
    private static PBEventMaster HeaderOf(int eventNo) =>
        EventManager.GetAchievementEventMaster(eventNo)?.EventMaster ?? EventManager.GetStampEvent(eventNo)!.EventMaster;
}
