/*
 * Supplies the path of the products, which are looked up by billing id.
 */
namespace Zorpa;

public sealed class ShopMasterData : BaseMasterData<ShopData, ShopToken>
{
    protected override string TablePath => "Item/shop";
}
