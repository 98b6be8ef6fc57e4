namespace Zorpa.Sdk;

/// <summary>What the player paid for, and where the game's server is to be told.</summary>
internal sealed record PaidOrder(string ProductId, string ServiceUrl, string ShopOrderId, string? ReturnParam);
