/*
 * Shows one amount of goods together with a list of further rewards. SetGoodsData fills a fixed
 * icon and count, while SetItemData builds one row per reward from a template. Neither touches the
 * other's part, so they can be called in either order.
 */
using PB.Event;

namespace Zorpa;

/// <summary>The player has climbed a ladder to its top: the pot, and everything else that waits there.</summary>
[Bundleable("Home_P_EventFinalRewardGoods")]
public sealed partial class EventEndWithAllRewardPopup : BaseUI
{
    [Authored] private Image _goodsIcon = null!;
    [Authored] private Text _goodsCount = null!;
    [Authored] private SceneObject _rewards = null!;
    [Authored] private ObjectTemplate _reward = null!;

    public void SetGoodsData(ItemType goodsType, int itemCount) =>
        ThumbnailHelper.UpdateGoodsSprite(_goodsIcon, _goodsCount, goodsType, itemCount);

    public void SetItemData(IEnumerable<PBEventRewardItem> items)
    {
        // Rows from an earlier call would otherwise stay in front of the new ones.
        _rewards.DestroyChildren();
        foreach (var item in items) _reward.Instantiate(_rewards).Need<EventEndRewardItem>().SetItemData(item.ItemId, item.ItemCount);
    }

    protected override void OnShow() => SoundManager.PlaySfx("event_popup_reward_last");
}
