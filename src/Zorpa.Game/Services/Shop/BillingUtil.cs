namespace Zorpa;

/// <summary>What the store sells for real money, and its prices, which the game remembers.</summary>
[Later("the shop")]
public static class BillingUtil
{
    /// <summary>Asks for names and prices before anybody wants to see them.</summary>
    public static void PreGetInfo() { }

    /// <summary>As players read it: what the store told, or else the price of its tier in the player's country.</summary>
    public static string PriceOf(ShopData product) => "";

    /// <summary>Asks the store about products. What it tells is remembered for <see cref="PriceOf"/>.</summary>
    public static void GetProductInfo(IEnumerable<string> productIds, Action<bool> callback) => callback(false);
}
