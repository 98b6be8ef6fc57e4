using PB.Item;

namespace Zorpa.Backend;

/// <summary>Products of the shop, for what the player has in the purse.</summary>
internal static class Purchases
{
    public static PBPurchaseResponse Buy(Player player, Ask ask)
    {
        foreach (var product in ask.Read<PBPurchaseRequest>().ShopProductList) player.Buy(product);
        return player.WithBalances(new PBPurchaseResponse { UserItemList = { player.Home.UserItems } });
    }
}
