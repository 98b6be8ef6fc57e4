using PB.Event;

namespace Zorpa;

/// <summary>Leads to an offer for as long as it is on.</summary>
[Bundleable("Home_BtnSales")]
public sealed class HomeSalesButton : EventSideButton<PBPopupEventMaster>
{
    protected override void Open() => UIManager.ShowUI<HomeSalesPopup>()?.SetData(Event, fromList: false);
}
