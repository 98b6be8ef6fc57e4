using PB.Event;

namespace Zorpa;

/// <summary>Leads to the large picture of an event that has no other way there.</summary>
[Bundleable("Home_BtnEvent")]
public sealed class HomeEventButton : EventSideButton<PBPopupEventMaster>
{
    /// <summary>One with nothing but a banner has no more to show.</summary>
    protected override void Open()
    {
        if (Event.HasLargeBanner()) UIManager.ShowUI<HomeEventList>()?.ShowEventPopup(Event, nextList: false);
    }
}
