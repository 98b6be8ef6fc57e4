/*
 * Sets a mission level's heart count and two rewards, one of them for levelling up.
 */
namespace Zorpa;

public sealed class MissionLevelToken : BaseToken
{
    public int mission_level;
    public string? resource_id;
    public int heart_count;
    public string? reward_id;
    public int reward_count;
    public int level_up_count;
    public string? level_up_reward_id;
    public int level_up_reward_count;
}
