using PB.Event;

namespace Zorpa;

/// <summary>Leads to the large picture of an event that has no other way there.</summary>
[Bundleable("Home_BtnEvent")]
public sealed class HomeEventButton : EventSideButton<PBPopupEventMaster>
{
    protected override void Open() => UIManager.ShowUI<HomeEventList>()?.ShowEventPopup(Event, nextList: false);
}
