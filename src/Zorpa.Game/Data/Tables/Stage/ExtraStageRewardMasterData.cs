/*
 * Binds the steps of the extra stage gauge to Stage/extra_stage_reward.
 */
namespace Zorpa;

public sealed class ExtraStageRewardMasterData : BaseMasterData<ExtraStageRewardData, ExtraStageRewardToken>
{
    protected override string TablePath => "Stage/extra_stage_reward";
}
