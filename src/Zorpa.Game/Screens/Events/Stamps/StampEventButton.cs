using PB.Event;

namespace Zorpa;

/// <summary>To the card with the stamps.</summary>
[Bundleable("Home_BtnStampEvent")]
public sealed class StampEventButton : EventSideButton<PBStampEventMaster>
{
    protected override void Open() => ShowStampEventPopup();

    public static void ShowStampEventPopup() => UIManager.ShowUI<HomeStampEvent>();
}
