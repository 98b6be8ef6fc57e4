using PB.Content;
using PB.Enum;

namespace PB.Item;

/// <summary>Which products are shown, and which are asked about.</summary>
public static class ShopProducts
{
    /// <summary>What a tab lists, in its order.</summary>
    public static IEnumerable<PBShop> Listed(this IEnumerable<PBShop> products) =>
        products.Where(product => product.Purchasable).OrderBy(product => product.DisplayOrder);

    /// <summary>
    /// The products whose prices the store is asked for ahead of time; none while the shop offers nothing at all.
    /// </summary>
    /// <param name="salesBillingIds">The billing ids of all sales popups.</param>
    /// <param name="storeProduct">The store's id for a billing id; null or empty where the store doesn't sell it.</param>
    public static IEnumerable<string> ForStore(
        this PBShopEvent shop, IEnumerable<string> salesBillingIds, Func<string, string?> storeProduct) =>
        shop.Event.Count == 0 ? [] : shop.Products(PBShopEventType.ShopEventRuby).Listed().Select(product => product.BillingId)
            .Concat(salesBillingIds).Select(storeProduct).OfType<string>().Where(id => id != "");
}
