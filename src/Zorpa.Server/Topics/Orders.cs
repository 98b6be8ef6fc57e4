using PB.Common;
using PB.Item;
using PB.Platform;

namespace Zorpa.Backend;

/// <summary>Purchases for real money: reserved by the player, paid for in the store, and told by the store.</summary>
internal static class Orders
{
    /// <summary>Where the store tells what was paid for.</summary>
    public const string Callback = "api/shop/purchase/callback";

    public static PBPurchaseReserveResponse Reserve(Player player, Ask ask) => new()
    {
        ShopOrderId = player.Reserve(ask.Read<PBPurchaseReserveRequest>().BillingId),
        CallbackServer = Callback,
    };

    /// <summary>The store has no session. It knows the order, and that names its player.</summary>
    public static string PlayerOf(Ask ask) => Player.OfOrder(ask.Read<PBPaidOrder>().ShopOrderId);

    public static PBSuccessResponse Deliver(Player player, Ask ask)
    {
        var order = ask.Read<PBPaidOrder>();
        player.Deliver(order.ShopOrderId, order.ProductId);
        return new PBSuccessResponse { Success = true };
    }
}
