/*
 * Shows the popup once with goods and once with an item, each filled in the callback passed to
 * SampleGame.Show.
 */
namespace Zorpa;

public sealed partial class EventEndPopup
{
    public static class Sample
    {
        public static EventEndPopup Default() => SampleGame.Show<EventEndPopup>(popup => popup.SetGoodsData(ItemType.COIN, 2400));

        public static EventEndPopup Item() => SampleGame.Show<EventEndPopup>(popup => popup.SetItemData("item_in_hammer", 3));
    }
}
