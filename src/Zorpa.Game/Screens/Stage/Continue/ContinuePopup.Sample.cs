/*
 * Opens the popup with ready-made offers: ordinary, free, on sale, as a package and against a
 * boss. All go through Open, which chooses a stage, shows the popup and gives it a product and a
 * callback that only logs the answer. Open is generic so that popups derived from ContinuePopup
 * can use it too.
 */
using PB.Content;
using PB.Enum;
using PB.Event;
using PB.Item;

namespace Zorpa;

public partial class ContinuePopup
{
    public static class Sample
    {
        public static ContinuePopup Default() => Open<ContinuePopup>();

        public static ContinuePopup Free() => Open<ContinuePopup>(price: 0);

        public static ContinuePopup Sale()
        {
            var sale = new PBItemSaleInfo { BillingId = "item_con_bubble5", EventBillingId = "sale" };
            // The sale must be set before Open, because the popup asks SaleRuns while it fills in
            // the price. The 30 percent off the default price of 10 gives the 7 that Open sets as
            // SalePrice.
            ItemSaleEvent.SetSaleEventItems(new PBItemSaleEvent { Event = { new PBItemSaleEventMaster { ItemSaleInfo = { sale } } } });
            return Open<ContinuePopup>(saleRate: 30);
        }

        public static ContinuePopup Package() => Open<ContinuePopup>("package_comeback");

        public static ContinuePopup Boss() => Open<ContinuePopup>("item_con_cell5", mode: GameMode.BOSS);

        internal static T Open<T>(string itemId = "item_con_bubble5", int price = 10, int saleRate = 0, GameMode mode = GameMode.MAIN)
            where T : ContinuePopup
        {
            // The stage comes first: the popup reads the play mode to choose its words and to
            // decide how often it asks.
            if (mode == GameMode.BOSS) SampleStage.Choose(mode: mode);
            else SampleStage.ChooseNearlyWon();
            return SampleGame.Show<T>(popup =>
            {
                popup.SetContinueItem(new PBIngameProductInfo
                {
                    ItemId = itemId,
                    SellType = PBSellType.SellRuby,
                    Price = price,
                    SalePrice = 7,
                    SaleRate = saleRate,
                });
                popup.SetCallback((isGoingOn, balls) => Debug.Log(isGoingOn ? $"{balls} more balls" : "The stage is lost"));
                SampleStage.ShowProgress(popup);
            });
        }
    }
}
