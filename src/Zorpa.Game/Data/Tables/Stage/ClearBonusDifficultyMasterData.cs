/*
 * Binds the bonus per difficulty to the table at Stage/clear_bonus_stage.
 */
namespace Zorpa;

public sealed class ClearBonusDifficultyMasterData : BaseMasterData<ClearBonusDifficultyData, ClearBonusDifficultyToken>
{
    protected override string TablePath => "Stage/clear_bonus_stage";
}
