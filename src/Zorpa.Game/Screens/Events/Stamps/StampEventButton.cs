using PB.Event;

namespace Zorpa;

/// <summary>To the card with the stamps.</summary>
[Bundleable("Home_BtnStampEvent")]
public sealed class StampEventButton : EventSideButton<PBStampEventMaster>
{
    /// <summary>The full card counts as one, too.</summary>
    protected override int Waiting
    {
        get
        {
            var record = UserAchievement.GetUserAchievementByEventNo(EventNo);
            return Event.AchievementEvent.Waiting(record).Count() + (Event.CanBeHandedIn(record) ? 1 : 0);
        }
    }

    protected override void Open() => ShowStampEventPopup();

    public static void ShowStampEventPopup() => UIManager.ShowUI<HomeStampEvent>();
}
