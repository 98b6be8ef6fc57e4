using PB.Enum;
using PB.Event;
using PB.Item;

namespace Zorpa;

// What the shop has on its shelves, and what offers the player has taken.
public static partial class EventManager
{
    public static bool IsChurrosShopEventIng => ShowsShopBadge(PBShopEventType.ShopEventChurros);

    public static bool IsCoinShopEventIng => ShowsShopBadge(PBShopEventType.ShopEventCoin);

    public static bool IsRubyShopEventIng => ShowsShopBadge(PBShopEventType.ShopEventRuby);

    /// <summary>Everything for that shelf, in its order.</summary>
    public static List<PBShop> GetChurrosShopEvents() => GetShopEvents(PBShopEventType.ShopEventChurros);

    /// <inheritdoc cref="GetChurrosShopEvents"/>
    public static List<PBShop> GetCoinShopEvents() => GetShopEvents(PBShopEventType.ShopEventCoin);

    /// <inheritdoc cref="GetChurrosShopEvents"/>
    public static List<PBShop> GetRubyShopEvents() => GetShopEvents(PBShopEventType.ShopEventRuby);

    /// <summary>What the store is asked about before anybody opens the shop.</summary>
    /// <param name="productOf">The store's id for a billing id.</param>
    public static IEnumerable<string> GetStoreProducts(Func<string, string?> productOf) =>
        EventInfo?.ShopEvent?.ForStore(GetAllBillingIdsOfSalesPopup(), productOf) ?? [];

    /// <summary>What can be bought once leaves the shop at once, before the server sends its new content.</summary>
    public static void RemoveShopEvent(PBShop product) => EventInfo?.ShopEvent?.OnBought(product);

    /// <summary>Everything that the player has bought from offers, purchase by purchase.</summary>
    public static void SetPurchasedSalesPopupEvents(IEnumerable<PBUserSalesPopupEvent> purchases) => Current.SalesPurchases = [.. purchases];

    public static int GetPurchasedSalesPopupEventCount(int eventNo) =>
        Current.SalesPurchases.Count(purchase => purchase.EventNo == eventNo);

    /// <summary>The product whose turn it is where one is bought after the other; null after the last.</summary>
    public static int? CurrentBuyEnableSeqOfSalesPopupEvent(PBPopupEventMaster popup) => popup.NextProduct(Current.SalesPurchases);

    public static bool IsMaxBuySalesPopup(PBPopupEventMaster popup) => popup.IsSoldOut(Current.SalesPurchases);

    public static IEnumerable<string> GetAllBillingIdsOfSalesPopup() =>
        EventInfo?.PopupEvent?.Event.SelectMany(popup => popup.SalesPopupEventItem).Select(item => item.BillingId) ?? [];

    private static List<PBShop> GetShopEvents(PBShopEventType shelf) => [.. EventInfo?.ShopEvent?.Products(shelf).Listed() ?? []];

    private static bool ShowsShopBadge(PBShopEventType shelf) => EventInfo?.ShopEvent?.ShowsBadge(shelf) ?? false;
}
