using PB.Event;

namespace Zorpa;

/// <summary>Leads to an offer for as long as it is on.</summary>
[Bundleable("Home_BtnSales")]
public sealed class HomeSalesButton : BaseSideButton
{
    private PBPopupEventMaster _data = null!;

    protected override TimeSpan Span => _data.EventMaster.TimeLeft(TimeManager.Now);

    protected override int EventNo => _data.EventMaster.EventNo;

    protected override string GetIconName => _data.EventMaster.HomeIconName;

    public void SetData(PBPopupEventMaster data)
    {
        _data = data;
        Invalidate(data.HomeIconType);
    }

    protected override void Open() => UIManager.ShowUI<HomeSalesPopup>()?.SetData(_data, fromList: false);
}
