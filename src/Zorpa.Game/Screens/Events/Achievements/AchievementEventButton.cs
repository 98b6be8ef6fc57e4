/*
 * Counts what AchievementEvent.Waiting yields for the player's records of this event, and opens
 * the list of feats with that event.
 */
using PB.Event;

namespace Zorpa;

/// <summary>To the feats.</summary>
[Bundleable("Home_BtnAchievement")]
public sealed class AchievementEventButton : EventSideButton<PBAchievementEventMaster>
{
    protected override int Waiting => Event.AchievementEvent.Waiting(UserAchievement.GetUserAchievementByEventNo(EventNo)).Count();

    protected override void Open() => UIManager.ShowUI<AchievementListPopup>()?.SetData(Event);
}
