namespace Zorpa;

/// <summary>How a thing comes along into a stage.</summary>
/// <param name="UsedId">What is counted as used: the thing itself, or the time item that makes it free.</param>
/// <param name="BillingId">Null unless it is bought with the start.</param>
internal sealed record TakenItem(string ItemId, string UsedId, string? BillingId = null);
