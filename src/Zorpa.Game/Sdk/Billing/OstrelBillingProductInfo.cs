namespace Zorpa;

/// <summary>A product as the store describes it.</summary>
/// <param name="Price">A number without its currency.</param>
/// <param name="DisplayPrice">As players read it.</param>
public sealed record OstrelBillingProductInfo(
    string ProductId, string Currency, string Price, string DisplayPrice, string StoreLocation);
