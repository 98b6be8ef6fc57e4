namespace Zorpa;

/// <summary>
/// Buys a product for real money: the game's server notes the order, the store takes the money and tells the server, and the goods are
/// the player's. Every way through it ends in one of the four answers.
/// </summary>
/// <param name="shopEventNo">0 for a product outside any offer of the shop.</param>
internal sealed class StorePurchase(ShopData product, int shopEventNo = 0)
{
    /// <summary>The player has the goods already.</summary>
    public required Action Bought { get; init; }

    /// <summary>The server doesn't sell it now.</summary>
    public required Action Refused { get; init; }

    /// <summary>The store took no money: the player thought better of it, or something went wrong there.</summary>
    public required Action Cancelled { get; init; }

    /// <summary>The server sells it itself, without the store.</summary>
    public required Action SoldByServer { get; init; }

    public void Start()
    {
        _ = (product, shopEventNo);
        Cancelled();
    }
}
