/*
 * Supplies the path of the items, to which packages refer by id.
 */
namespace Zorpa;

public sealed class ItemMasterData : BaseMasterData<ItemData, ItemToken>
{
    protected override string TablePath => "Item/item";
}
