/*
 * Builds a shop from made-up offers and opens it at one shelf. Open starts the sample game, puts
 * the offers into EventManager and then opens the shop, in this order, because the shelf methods
 * ask EventManager for their products. Offers makes a row of products without a limit, and Offer
 * makes a single one of any purchase type.
 */
using PB.Content;
using PB.Enum;
using PB.Item;

namespace Zorpa;

public sealed partial class HomeShop
{
    public static class Sample
    {
        public static HomeShop Default() => Open(shop => shop.SetRubyUI(),
            [Offer("package_welcome", PBShopEventType.ShopEventRuby, PBPurchaseType.Once),
            .. Offers(PBShopEventType.ShopEventRuby, "ruby_25", "ruby_55", "ruby_110", "ruby_230", "ruby_600", "ruby_10")]);

        public static HomeShop Coins() => Open(shop => shop.SetCoinUI(),
            [Offer("coin_36000", PBShopEventType.ShopEventCoin, PBPurchaseType.Limited),
            .. Offers(PBShopEventType.ShopEventCoin, "coin_1000", "coin_3200", "coin_6600", "coin_14000")]);

        public static HomeShop Churros() => Open(shop =>
            {
                // Comes first, because it sets the friends' part and the invite button by the
                // player's account and would undo the loop below.
                shop.SetChurrosUI();
                // As with a messenger account while friends can be invited.
                foreach (var part in new[] { shop._friends, shop._inviteButton.Object, shop._inviteEventTag }) part.IsActive = true;
            },
            [Offer("churros_time_60", PBShopEventType.ShopEventChurros, PBPurchaseType.Once),
            .. Offers(PBShopEventType.ShopEventChurros, "churros_1", "churros_5"),
            Offer("package_party", PBShopEventType.ShopEventChurros, PBPurchaseType.Limited)]);

        /// <summary>
        /// With no offers given, the params list is empty, and so is the shelf.
        /// </summary>
        public static HomeShop Empty() => Open(shop => shop.SetCoinUI());

        private static HomeShop Open(Action<HomeShop> goThere, params IEnumerable<PBShop> offers)
        {
            SampleGame.Begin();
            EventManager.EventInfo = new PBContentResponse { ShopEvent = new PBShopEvent { Event = { offers } } };
            // The class name is needed: a bare Open(goThere) would mean the method it stands in,
            // with no offers, and would call itself without end.
            HomeShop.Open(goThere);
            return UIManager.GetUI<HomeShop>()!;
        }

        private static IEnumerable<PBShop> Offers(PBShopEventType shelf, params string[] ids) =>
            ids.Select(id => Offer(id, shelf, PBPurchaseType.Infinite));

        private static PBShop Offer(string id, PBShopEventType shelf, PBPurchaseType type) => new()
        {
            BillingId = id,
            ShopEventType = shelf,
            PurchaseType = type,
            Purchasable = true,
        };
    }
}
