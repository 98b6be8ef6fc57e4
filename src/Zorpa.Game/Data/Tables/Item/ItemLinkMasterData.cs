/*
 * Supplies the path of the item links that MasterData.GetItemLink looks up.
 */
namespace Zorpa;

public sealed class ItemLinkMasterData : BaseMasterData<ItemLinkData, ItemLinkToken>
{
    protected override string TablePath => "Item/item_item_link";
}
