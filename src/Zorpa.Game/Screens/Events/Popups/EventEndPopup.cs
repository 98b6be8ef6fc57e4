namespace Zorpa;

/// <summary>An event is over, and what the player had won in it is paid.</summary>
[Bundleable("Home_P_EventEnd")]
[Later("the rewards")]
public class EventEndPopup : BaseUI
{
    public void SetGoodsData(ItemType goodsType, int itemCount) { }

    public void SetItemData(string itemId, int itemCount) { }
}
