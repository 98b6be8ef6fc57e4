using PB.Enum;

namespace Zorpa.Backend;

internal static class Products
{
    /// <summary>What a product of the shop is paid in.</summary>
    public static PBSellType Goods(this ShopToken product) =>
        Enum.Parse<PBSellType>($"Sell{product.sell_type}", ignoreCase: true);
}
