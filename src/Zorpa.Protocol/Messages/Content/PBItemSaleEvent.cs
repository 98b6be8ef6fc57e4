using Zorpa;

namespace PB.Content;

public sealed partial class PBItemSaleEvent : Message, IContentSection
{
    /// <summary>
    /// What is sold in place of a product, by their billing ids. The last word on a product counts, and an empty one takes it
    /// off the sale.
    /// </summary>
    public Dictionary<string, string> SaleIds()
    {
        var ids = new Dictionary<string, string>();
        foreach (var sale in Event.SelectMany(master => master.ItemSaleInfo)) ids[sale.BillingId] = sale.EventBillingId;
        return ids;
    }
}
