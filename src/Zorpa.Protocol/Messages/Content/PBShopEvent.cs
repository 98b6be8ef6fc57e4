using PB.Enum;
using PB.Item;
using Zorpa;

namespace PB.Content;

public sealed partial class PBShopEvent : Message, IContentSection
{
    /// <summary>The products of a shop tab.</summary>
    public IEnumerable<PBShop> Products(PBShopEventType tab) => Event.Where(product => product.ShopEventType == tab);

    public bool ShowsBadge(PBShopEventType tab) => Products(tab).Any(product => product.EventBadge);

    /// <summary>What can be bought only once leaves the shop without waiting for the server's next content.</summary>
    public void OnBought(PBShop product)
    {
        if (product.PurchaseType == PBPurchaseType.Once) Event.Remove(product);
    }
}
