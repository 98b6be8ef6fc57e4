/*
 * Fills in the stage number, goals, mode icon and difficulty badge from what StageManager holds
 * for the current stage. Invalidate runs from OnPopUI, so on first showing and on each return; the
 * intro tutorial calls ShowStage alone, with its own number.
 */
namespace Zorpa;

// What the stage is like.
public partial class HomeEntryPopup
{
    [Authored] private Text _stageText = null!;
    [Authored] private MissionRow _goals = null!;
    [Authored] private SceneObject _missionTitle = null!;
    [Authored] private SceneObject _mode = null!;
    [Authored] private SceneObject _modeHolder = null!;
    [Authored] private SceneObject _normal = null!;
    [Authored] private SceneObject _hard = null!;
    [Authored] private SceneObject _veryHard = null!;

    public void Invalidate()
    {
        ShowStage(StageManager.GetStageNum());
        _goals.ShowGoals(StageManager.GetCombineRelatedGoals());
        // Without balance info the mode falls back to enum value 0.
        ShowMode((GameMode)(StageManager.BalanceInfo?.StageBalance.GameMode ?? 0));
        ShowDifficulty((GameDifficulty)StageManager.GetStageDifficulty());
    }

    private void ShowStage(int no) => _stageText.Value = StringHelper.Format(Localizator.ToLocalString("#ui_entry_stage"), no);

    private void ShowMode(GameMode mode)
    {
        // The popup is refilled on each return, so old icons would pile up; the array keeps the
        // loop apart from the changing child list.
        foreach (var icon in _modeHolder.Children.ToArray()) icon.DestroyNow();
        var isSpecial = PlayMode.Of(mode).IsSpecial;
        _mode.IsActive = _missionTitle.IsActive = isSpecial;
        if (isSpecial) QuentaResources.ModeIcon(mode)?.SetParent(_modeHolder, keepWorld: false);
    }

    /// <summary>A very hard stage shakes the popup.</summary>
    private void ShowDifficulty(GameDifficulty difficulty)
    {
        _normal.IsActive = difficulty == GameDifficulty.NORMAL;
        _hard.IsActive = difficulty == GameDifficulty.HARD;
        _veryHard.IsActive = difficulty == GameDifficulty.VERYHARD;
        // OnShow calls BeginWithMap after this, so "BelowMap" is played last.
        PlayAnimation(difficulty == GameDifficulty.VERYHARD ? "Default2" : "Default");
    }
}
