namespace Zorpa;

/// <summary>
/// Asks for a sale that was paid for in a store. The server knows that and hears nothing new; <see cref="Balances"/> leaves
/// the wallet alone then.
/// </summary>
public sealed class PaidInStore : Message;
