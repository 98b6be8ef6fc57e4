/*
 * Shows the popup with 6200 coins and three further rewards; both setters are called, since each
 * fills a different part of the popup.
 */
using PB.Event;

namespace Zorpa;

public sealed partial class EventEndWithAllRewardPopup
{
    public static class Sample
    {
        public static EventEndWithAllRewardPopup Default() => SampleGame.Show<EventEndWithAllRewardPopup>(popup =>
        {
            popup.SetGoodsData(ItemType.COIN, 6200);
            popup.SetItemData(
            [
                new PBEventRewardItem { ItemId = "ruby", ItemCount = 10 },
                new PBEventRewardItem { ItemId = "item_in_hammer", ItemCount = 2 },
                new PBEventRewardItem { ItemId = "item_out_mix", ItemCount = 1 },
            ]);
        });
    }
}
