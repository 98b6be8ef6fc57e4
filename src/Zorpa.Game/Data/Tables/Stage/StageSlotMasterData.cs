/*
 * Binds the item slots to the table at Stage/stage_slot.
 */
namespace Zorpa;

public sealed class StageSlotMasterData : BaseMasterData<StageSlotData, StageSlotToken>
{
    protected override string TablePath => "Stage/stage_slot";
}
