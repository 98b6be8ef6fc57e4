using System.Security.Cryptography;

namespace Zorpa.Backend;

internal sealed partial class Player
{
    private const char BeforePlayer = '-';

    /// <summary>Whom an order claims to belong to. Only the player's own list tells whether it does.</summary>
    public static string OfOrder(string orderId) => orderId[(orderId.IndexOf(BeforePlayer) + 1)..];

    /// <summary>Makes an order for a product of the store. Who knows it can have the goods handed over, so nobody can guess it.</summary>
    public string Reserve(string productId)
    {
        var product = _tables.FindInStore(productId)
            ?? throw new Refusal(ErrorCode.NoSuchProduct, $"The store has no {productId}.");
        var sale = CheckLimitOf(product.billing_id!);
        CheckUseOf(product);
        var order = new Order { Id = $"{RandomNumberGenerator.GetHexString(32)}{BeforePlayer}{Uid}", ProductId = productId, Sale = sale };
        Account.Orders.Add(order);
        return order.Id;
    }

    /// <summary>Hands over what was paid for, once, however often the store tells.</summary>
    public void Deliver(string orderId, string productId)
    {
        var order = Account.Orders.FirstOrDefault(order => order.Id == orderId && order.ProductId == productId)
            ?? throw new Refusal(ErrorCode.OrderUnknown, $"Player {Uid} has no such order for {productId}.");
        if (order.IsDelivered) return;
        // Not refused: the store tells again, and the shop may have it back by then.
        Deliver(_tables.FindInStore(productId)
            ?? throw new InvalidOperationException($"{productId} is paid for, but no longer in the table Item/shop. Put it back."), order.Sale);
        order.IsDelivered = true;
    }
}
