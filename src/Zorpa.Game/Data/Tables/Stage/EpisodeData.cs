/*
 * Holds one episode: its number, stage type, text key and reward. Parse fills it once from a table
 * row, and MasterData.GetEpisode finds it by number, with or without the stage type.
 */
using PB.Enum;

namespace Zorpa;

/// <summary>Fifteen main stages, or a group of extra stages.</summary>
public sealed class EpisodeData : BaseData<EpisodeToken>
{
    public int StageEpisodeNo { get; private set; }
    public PBStageType StageType { get; private set; }
    /// <summary>The texts are "#" + this + "_name" and "_desc".</summary>
    public string EpisodeKey { get; private set; } = "";
    public string RewardId { get; private set; } = "";
    public int RewardCount { get; private set; }

    /// <summary>
    /// Joins the enum's name and the episode key, so main and extra episodes may share an episode
    /// key without sharing a table key.
    /// </summary>
    protected override string Key => StageType + EpisodeKey;
    protected override bool IsValidCheck => false;

    public override void Parse(EpisodeToken token)
    {
        StageEpisodeNo = token.stage_group_no;
        StageType = StageTypes.Parse(token.stage_type);
        EpisodeKey = token.episode_key ?? "";
        RewardId = token.reward_id ?? "";
        RewardCount = token.reward_count;
    }
}
