using Zorpa;

namespace PB.Content;

public sealed partial class PBStageMaster : Message
{
    public const int StagesPerEpisode = 15;

    /// <summary>Counted from 1 like the stages; a stage below the first belongs to none.</summary>
    public int? Episode() => StageNo > 0 ? (StageNo - 1) / StagesPerEpisode + 1 : null;
}
