using Zorpa;

namespace PB.Content;

/// <summary>A main stage as the map at home knows it. Every fifteen of them are an episode.</summary>
public sealed partial class PBStageMaster : Message
{
    public const int StagesPerEpisode = 15;

    /// <summary>Counted from 1 like the stages.</summary>
    public static int EpisodeOf(int stageNo) => (stageNo - 1) / StagesPerEpisode + 1;

    public static bool IsLastOfEpisode(int stageNo) => stageNo % StagesPerEpisode == 0;

    /// <summary>A stage below the first belongs to none.</summary>
    public int? Episode() => StageNo > 0 ? EpisodeOf(StageNo) : null;
}
