using PB.Content;
using PB.Enum;

namespace Zorpa;

/// <summary>Tells everybody that a whole zone is done.</summary>
[Bundleable("Home_DecoOpen")]
public sealed partial class HomeTownNotice : BaseUI
{
    private const string EPISODE_COMPLETE_CLIP = "EpisodeComplete";

    [Authored] private Text _episodeText = null!;

    /// <summary>The zone of the episode whose last stage was won just now.</summary>
    public void SetZoneOpen()
    {
        SoundManager.PlaySfx("ui_episode_complete");
        PlayAnimation(EPISODE_COMPLETE_CLIP);
        var episode = MasterData.GetEpisode(StageManager.GetPreviousStageNum() / PBStageMaster.StagesPerEpisode, PBStageType.Main);
        _episodeText.Value = episode is null ? "" : Localizator.ToLocalString($"#{episode.EpisodeKey}_name");
    }
}
