/*
 * Announces the episode that follows the player's last stage and leads on to its first stage.
 * OnShow fills the texts and sets _noNextStage, which OnClickOk reads to decide whether the way to
 * the stage opens after closing.
 */
using PB.Content;

namespace Zorpa;

/// <summary>A new part of the story begins, and its first stage is only a press away.</summary>
[Bundleable("Home_P_Episode")]
public sealed partial class HomeNewEpisode : BaseUI
{
    [Authored] private Text _title = null!;
    [Authored] private Text _description = null!;
    [Authored] private Text? _buttonText;
    [Authored] private Area _layoutGroup = null!;

    /// <summary>The story isn't written any further.</summary>
    private bool _noNextStage;

    public override void OnClickOk()
    {
        base.OnClickOk();
        UIManager.Close(this);
        OstrelService.Brenix_SendSequentialEvent(OstrelService.BRENIX_SEQUENTIAL_EVENT_ENTER_2ND_ZONE);
        if (!_noNextStage) WayToStage.Open(popup => popup.BeginWithMap());
    }

    protected override void OnShow()
    {
        // Whole division: with 20 stages to an episode, stage 19 would give episode 1 and stage 20
        // episode 2. If none is found, the texts stay as they were.
        if (MasterData.GetEpisode(StageManager.GetPreviousStageNum() / PBStageMaster.StagesPerEpisode + 1) is { } episode)
        {
            _title.Value = Localizator.ToLocalString($"#{episode.EpisodeKey}_name");
            _description.Value = Localizator.ToLocalString($"#{episode.EpisodeKey}_desc");
        }
        // Reaching the maximum itself already counts as the end.
        _noNextStage = StageManager.GetNextMainStageNo() >= Config.CONFIG_MAX_STAGE_NUMBER;
        _buttonText?.Value = Localizator.ToLocalString(_noNextStage ? "#ui_common_btn_ok" : "#ui_home_entry_newarea");
        _layoutGroup.Rebuild();
    }
}
