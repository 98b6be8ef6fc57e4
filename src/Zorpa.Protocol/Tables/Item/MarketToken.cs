/*
 * Holds a tier's currency columns as text, so bare numbers are refused.
 */
namespace Zorpa;

public sealed class MarketToken : BaseToken
{
    public int tier;
    public string? twd;
    public string? usd;
    public string? jpy;
    public string? krw;
    public string? thb;
}
