using PB.Content;

namespace Zorpa;

/// <summary>Products that are sold cheaper for a while, under another billing id.</summary>
public static class ItemSaleEvent
{
    private static Dictionary<string, string> SaleIds => Host.Current.Service<Sales>().Ids;

    public static void SetSaleEventItems(PBItemSaleEvent sales) => Host.Current.Service<Sales>().Ids = sales.SaleIds();

    public static bool IsSaleItem(string billingId) => SaleIds.TryGetValue(billingId, out var saleId) && saleId != "";

    /// <summary>What to buy in its place.</summary>
    public static string ReplaceBillingId(string billingId) => IsSaleItem(billingId) ? SaleIds[billingId] : billingId;

    /// <summary>The usual product; null for one that isn't sold in place of any.</summary>
    public static string? FindOriginBillingId(string saleId) => SaleIds.FirstOrDefault(sale => sale.Value == saleId).Key;

    private sealed class Sales
    {
        public Dictionary<string, string> Ids { get; set; } = [];
    }
}
