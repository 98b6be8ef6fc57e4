/*
 * Shows a single reward in one of two layouts that share the popup. The caller picks one with
 * SetGoodsData or SetItemData; each switches its own half on and the other off, so the last call
 * decides what is seen. Showing the popup only plays the sound and fills in nothing.
 */
namespace Zorpa;

/// <summary>An event is over, and what the player had won in it is paid: goods, or an item.</summary>
[Bundleable("Home_P_EventEnd")]
public sealed partial class EventEndPopup : BaseUI
{
    [Authored] private SceneObject _goods = null!;
    [Authored] private Image _goodsIcon = null!;
    [Authored] private Text _goodsCount = null!;
    [Authored] private SceneObject _item = null!;
    [Authored] private Image _itemIcon = null!;
    [Authored] private Text _itemCount = null!;

    public void SetGoodsData(ItemType goodsType, int itemCount)
    {
        (_goods.IsActive, _item.IsActive) = (true, false);
        ThumbnailHelper.UpdateGoodsSprite(_goodsIcon, _goodsCount, goodsType, itemCount);
    }

    public void SetItemData(string itemId, int itemCount)
    {
        (_goods.IsActive, _item.IsActive) = (false, true);
        ThumbnailHelper.UpdateItemSprite(_itemIcon, _itemCount, itemId, itemCount);
    }

    protected override void OnShow() => SoundManager.PlaySfx("event_popup_reward_coin");
}
