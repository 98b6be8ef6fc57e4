using PB.Event;

namespace Zorpa;

/// <summary>The player has climbed a ladder to its top: the pot, and everything else that waits there.</summary>
[Bundleable("Home_P_EventFinalRewardGoods")]
[Later("the rewards")]
public class EventEndWithAllRewardPopup : BaseUI
{
    public void SetGoodsData(ItemType goodsType, int itemCount) { }

    public void SetItemData(IEnumerable<PBEventRewardItem> items) { }
}
