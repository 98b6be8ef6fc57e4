/*
 * Shows the present popup with a chosen item and count, after opening the heart button, since
 * FlyRewardTrail takes its starting point from that button and flies nothing without it.
 */
using PB.Item;

namespace Zorpa;

public sealed partial class HomeHeartReward
{
    public static class Sample
    {
        public static HomeHeartReward Default() => Open("ruby", 3);

        public static HomeHeartReward Coins() => Open("coin", 500);

        public static HomeHeartReward Item() => Open("item_in_hammer", 1);

        private static HomeHeartReward Open(string itemId, int count)
        {
            SampleGame.Begin();
            UIManager.ShowUI<HomeHeartButton>();
            return SampleGame.Show<HomeHeartReward>(popup => popup.ShowReward(new PBItemReward { ItemId = itemId, Count = count }));
        }
    }
}
