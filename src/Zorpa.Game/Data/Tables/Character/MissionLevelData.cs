/*
 * Holds what one mission level asks for and pays, copied from its token by Parse. Rows are keyed
 * by level, which MissionLevelMasterData relies on when it caps a level at the highest one listed.
 */
namespace Zorpa;

public sealed class MissionLevelData : BaseData<MissionLevelToken>
{
    public int Level { get; private set; }
    public string ResourceId { get; private set; } = "";
    /// <summary>How many hearts fill the gauge.</summary>
    public int HeartCount { get; private set; }
    public string RewardId { get; private set; } = "";
    public int RewardCount { get; private set; }
    public int NextLevelCount { get; private set; }
    public string NextLevelRewardId { get; private set; } = "";
    public int NextLevelRewardCount { get; private set; }

    /// <summary>
    /// Level 3 is found under the key "3".
    /// </summary>
    protected override string Key => Level.ToString();

    public override void Parse(MissionLevelToken token)
    {
        Level = token.mission_level;
        ResourceId = token.resource_id ?? "";
        HeartCount = token.heart_count;
        RewardId = token.reward_id ?? "";
        RewardCount = token.reward_count;
        // The three NextLevel fields come from the level_up columns and are separate from RewardId
        // and RewardCount.
        NextLevelCount = token.level_up_count;
        NextLevelRewardId = token.level_up_reward_id ?? "";
        NextLevelRewardCount = token.level_up_reward_count;
    }
}
