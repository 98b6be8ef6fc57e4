/*
 * Shows the offer at its normal price, free, and on sale with either tag. A real product goes
 * through SetData, so the samples pick their button as the game does.
 */
using PB.Enum;
using PB.Item;

namespace Zorpa;

public sealed partial class SalesDialogue
{
    public static class Sample
    {
        public static SalesDialogue Default() => Open(price: 30);

        public static SalesDialogue Free() => Open(price: 0);

        public static SalesDialogue Sale() => Open(price: 30, saleRate: 33, offer => offer.ActiveSaleTag());

        public static SalesDialogue Event() => Open(price: 30, saleRate: 33, offer => offer.ActiveEventTag());

        private static SalesDialogue Open(int price, int saleRate = 0, Action<SalesDialogue>? tag = null) =>
            SampleGame.Show<SalesDialogue>(offer =>
            {
                // 20 instead of 30 is a third off, hence the rate of 33.
                var product = new PBIngameProductInfo { SellType = PBSellType.SellRuby, Price = price, SalePrice = 20, SaleRate = saleRate };
                offer.SetData("#ui_event_wenri_end1", product, null);
                // Only after SetData, which hides both tags.
                tag?.Invoke(offer);
            });
    }
}
