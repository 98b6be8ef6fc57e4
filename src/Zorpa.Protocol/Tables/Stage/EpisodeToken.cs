/*
 * Gives a group of stages its episode key and reward.
 */
namespace Zorpa;

public sealed class EpisodeToken : BaseToken
{
    public int stage_group_no;
    public string? stage_type;
    public string? episode_key;
    public string? reward_id;
    public int reward_count;
}
