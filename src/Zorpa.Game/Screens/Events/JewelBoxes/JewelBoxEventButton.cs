using PB.Event;

namespace Zorpa;

/// <summary>To the box that is to be opened next.</summary>
[Bundleable("Home_BtnJewelBox")]
public sealed class JewelBoxEventButton : EventSideButton<PBJewelBoxEventMaster>
{
    protected override void Open() => UIManager.ShowUI<JewelBoxListPopup>()?.SetData(Event);
}
