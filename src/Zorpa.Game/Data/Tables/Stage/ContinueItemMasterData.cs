/*
 * Binds the offers for going on to the table at Stage/continue_item.
 */
namespace Zorpa;

public sealed class ContinueItemMasterData : BaseMasterData<ContinueItemData, ContinueItemToken>
{
    protected override string TablePath => "Stage/continue_item";
}
