/*
 * Supplies the path of the price tiers, which ShopData refers to by Tier.
 */
namespace Zorpa;

public sealed class MarketMasterData : BaseMasterData<MarketData, MarketToken>
{
    protected override string TablePath => "Item/market";
}
