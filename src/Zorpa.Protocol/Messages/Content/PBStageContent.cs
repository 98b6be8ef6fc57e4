/*
 * Finds stages in the section's list by number or by episode.
 */
using Zorpa;

namespace PB.Content;

public sealed partial class PBStageContent : Message, IContentSection
{
    public PBStageMaster? Stage(int stageNo) => StageMaster.FirstOrDefault(stage => stage.StageNo == stageNo);

    /// <summary>
    /// Episode 2 yields stages 16 to 30; stage numbers below 1 match no episode.
    /// </summary>
    public IEnumerable<PBStageMaster> OfEpisode(int episode) => StageMaster.Where(stage => stage.Episode() == episode);
}
