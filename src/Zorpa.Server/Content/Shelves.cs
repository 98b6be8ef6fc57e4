/*
 * Builds the shop's stock once, as one static array that all requests share, and answers questions
 * about it. Usual and Special make the products, and Shelf stamps each with its shelf and place.
 * For, Find and HasOnce only read the array. They hand out the shared messages themselves, so a
 * caller that changed one would change it for every player.
 */
using PB.Enum;
using PB.Item;

namespace Zorpa.Backend;

/// <summary>What the shop has on its shelves, in their order. Prices and contents are in the table Item/shop.</summary>
internal static class Shelves
{
    private static readonly PBShop[] All =
    [
        .. Shelf(PBShopEventType.ShopEventRuby,
            Special(1, "package_welcome", PBPurchaseType.Once), Special(2, "package_party", PBPurchaseType.Limited),
            Usual("ruby_10"), Usual("ruby_25"), Usual("ruby_55"), Usual("ruby_110"), Usual("ruby_230"), Usual("ruby_600")),
        .. Shelf(PBShopEventType.ShopEventCoin,
            Special(3, "coin_welcome", PBPurchaseType.Once),
            Usual("coin_1000"), Usual("coin_3200"), Usual("coin_6600"), Usual("coin_14000"), Usual("coin_36000")),
        .. Shelf(PBShopEventType.ShopEventChurros,
            Usual("churros_1"), Usual("churros_5"), Usual("churros_time_60"),
            Special(4, "package_picnic", PBPurchaseType.Limited)),
    ];

    /// <summary>Without what the player has for good.</summary>
    public static IEnumerable<PBShop> For(Player player) => All.Where(product => !player.HasForGood(product.BillingId));

    /// <summary>
    /// Both shelf and number must match: ShopEventCoin with 3 finds coin_welcome, ShopEventRuby
    /// with 3 gives null.
    /// </summary>
    public static PBShop? Find(PBShopEventType shelf, int number) =>
        All.FirstOrDefault(product => (product.ShopEventType, product.ShopEventNo) == (shelf, number));

    /// <summary>Whether nobody gets a second one.</summary>
    public static bool HasOnce(string billingId) =>
        All.Any(product => product.BillingId == billingId && product.PurchaseType == PBPurchaseType.Once);

    /// <summary>
    /// Places count from 0 on each shelf, so package_picnic gets 3. For leaves them as they are, so
    /// a hidden product leaves a gap in the order.
    /// </summary>
    private static IEnumerable<PBShop> Shelf(PBShopEventType type, params PBShop[] products) => products.Select((product, place) =>
    {
        (product.ShopEventType, product.DisplayOrder, product.Purchasable) = (type, place, true);
        return product;
    });

    /// <summary>
    /// ShopEventNo stays 0 here, so only the numbers given to Special single out a product.
    /// </summary>
    private static PBShop Usual(string billingId) => new() { BillingId = billingId, PurchaseType = PBPurchaseType.Infinite };

    /// <summary>By its number the game buys it.</summary>
    private static PBShop Special(int number, string billingId, PBPurchaseType type) => new()
    {
        ShopEventNo = number,
        BillingId = billingId,
        PurchaseType = type,
        EventBadge = type == PBPurchaseType.Once,
    };
}
