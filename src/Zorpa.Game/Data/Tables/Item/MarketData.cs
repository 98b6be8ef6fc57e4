/*
 * Holds the prices of one tier, from which MasterData.GetShopItemPriceByTier picks one by the
 * player's country.
 */
namespace Zorpa;

/// <summary>What a price tier costs in each currency.</summary>
public sealed class MarketData : BaseData<MarketToken>
{
    public int Tier { get; private set; }
    public int Twd { get; private set; }
    /// <summary>
    /// The only price with a fraction: 4.99 is shown as "$4.99", while the others are shown without
    /// decimals. It also serves countries without a currency here.
    /// </summary>
    public float Usd { get; private set; }
    public int Jpy { get; private set; }
    public int Krw { get; private set; }
    public int Thb { get; private set; }

    protected override string Key => Tier.ToString();
    protected override bool IsValidCheck => false;

    public override void Parse(MarketToken token)
    {
        Tier = token.tier;
        Twd = ToInt(token.twd);
        Usd = ToFloat(token.usd);
        Jpy = ToInt(token.jpy);
        Krw = ToInt(token.krw);
        Thb = ToInt(token.thb);
    }
}
