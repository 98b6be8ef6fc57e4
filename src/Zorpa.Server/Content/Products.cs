using PB.Enum;
using PB.Item;

namespace Zorpa.Backend;

internal static class Products
{
    /// <summary>What a product of the shop is paid in.</summary>
    public static PBSellType Goods(this ShopToken product) =>
        Enum.Parse<PBSellType>($"Sell{product.sell_type}", ignoreCase: true);

    /// <summary>As the game hears of it during a stage.</summary>
    public static PBIngameProductInfo ToOffer(this ShopToken product) => new()
    {
        BillingId = product.billing_id,
        ItemId = product.item_id,
        SellType = product.Goods(),
        Price = product.sell_price,
    };
}
