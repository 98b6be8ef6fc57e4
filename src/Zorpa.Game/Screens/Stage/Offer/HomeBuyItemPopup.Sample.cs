/*
 * Opens the popup with three made-up products: for coins, for rubies and at a reduced price. Each
 * goes through SetItem, so the popup fills itself by its usual path.
 */
using PB.Enum;
using PB.Item;

namespace Zorpa;

public partial class HomeBuyItemPopup
{
    public static class Sample
    {
        public static HomeBuyItemPopup Default() => Open(ItemIDs.INGAME_HAMMER, PBSellType.SellCoin, price: 400);

        public static HomeBuyItemPopup Rubies() => Open(ItemIDs.INGAME_HAMMER_BIG, PBSellType.SellRuby, price: 6);

        /// <summary>
        /// The price, 300 less 25 percent, is 225; the three numbers are set separately and must be
        /// kept in step by hand.
        /// </summary>
        public static HomeBuyItemPopup Sale() => Open(ItemIDs.INGAME_CHANGE, PBSellType.SellCoin, price: 300, salePrice: 225, saleRate: 25);

        private static HomeBuyItemPopup Open(string itemId, PBSellType type, int price, int salePrice = 0, int saleRate = 0) =>
            SampleGame.Show<HomeBuyItemPopup>(popup => popup.SetItem(new PBIngameProductInfo
            {
                BillingId = $"buy_{itemId}",
                ItemId = itemId,
                SellType = type,
                Price = price,
                SalePrice = salePrice,
                SaleRate = saleRate,
            }));
    }
}
