using Zorpa.Sdk;

namespace Zorpa;

/// <summary>What the store sells for real money, and its prices, which the game remembers.</summary>
public static partial class BillingUtil
{
    /// <summary>The store answers no longer questions.</summary>
    private const int MostAtOnce = 10;

    private static StoreProducts Known => Host.Current.Service<StoreProducts>();

    /// <summary>Null before the platform has started.</summary>
    private static BillingService? Store => ServiceManager.getInstance().getService<BillingService>();

    /// <summary>Asks for names and prices before anybody wants to see them.</summary>
    public static void PreGetInfo()
    {
        List<string> products = [.. EventManager.GetStoreProducts(billingId => MasterData.GetShopItem(billingId)?.ProductId)];
        if (products.Count > 0) GetProductInfo(products, isSuccess => Debug.Log("prices ahead of time", isSuccess));
    }

    /// <summary>As players read it: what the store told, or else the price of its tier in the player's country.</summary>
    public static string PriceOf(ShopData product) =>
        Known.Find(product.ProductId)?.DisplayPrice ?? MasterData.GetShopItemPriceByTier(Math.Max(1, product.Tier));

    /// <summary>Asks the store about products. What it tells is remembered for <see cref="PriceOf"/>.</summary>
    /// <param name="callback">Hears once, whether the store answered everything.</param>
    public static void GetProductInfo(IEnumerable<string> productIds, Action<bool> callback)
    {
        if (Store is not { } store)
        {
            callback(false);
            return;
        }
        var questions = productIds.Chunk(MostAtOnce).ToList();
        var products = new List<OstrelBillingProductInfo>();
        var (open, isSuccess) = (questions.Count, true);
        foreach (var question in questions) store.getProductInfo([.. question], Take, true);
        if (open == 0) callback(true);

        void Take(bool isAnswered, BillingProductInfoList? answer, Error? error)
        {
            if (isAnswered) products.AddRange(answer!.getProductList().Select(ToProduct));
            else Debug.LogError(StringHelper.Format("Error[{0}]: {1}", error?.getCode(), error?.getMessage()));
            isSuccess &= isAnswered;
            if (--open > 0) return;
            Known.Add(products);
            callback(isSuccess);
        }
    }

    private static OstrelBillingProductInfo ToProduct(BillingProductInfo product) => new(
        product.getProductId(), product.getCurrency(), product.getPrice(), product.getDisplayPrice(), product.getStoreLocation());
}
