using PB.Enum;
using PB.Item;

namespace Zorpa.Backend;

internal static class Products
{
    /// <summary>What a product of the shop is paid in.</summary>
    public static PBSellType Goods(this ShopToken product) => GoodsOf(product.sell_type);

    /// <summary>What a decoration is paid in.</summary>
    public static PBSellType Goods(this DecoToken deco) => GoodsOf(deco.sell_type);

    /// <summary>What the store sells under an id of its own.</summary>
    public static ShopToken? FindInStore(this Tables tables, string productId) =>
        tables.Shop.FirstOrDefault(product => product.product_aos == productId && product.Goods() == PBSellType.SellCash);

    /// <summary>As the game hears of it during a stage.</summary>
    public static PBIngameProductInfo ToOffer(this ShopToken product) => new()
    {
        BillingId = product.billing_id,
        ItemId = product.item_id,
        SellType = product.Goods(),
        Price = product.sell_price,
    };

    private static PBSellType GoodsOf(string? sellType) => Enum.Parse<PBSellType>($"Sell{sellType}", ignoreCase: true);
}
