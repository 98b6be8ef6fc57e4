using PB.Content;

namespace Zorpa;

/// <summary>A stage on the map. Those that are still to come tell what is special about them.</summary>
[Bundleable("Home_P_StageProgress_Item")]
public sealed class HomeStageProgressItem : BaseUI
{
    [Authored] private SceneObject _clearObj = null!;
    [Authored] private SceneObject _currentObj = null!;
    [Authored] private SceneObject _unClearObj = null!;
    [Authored] private Button _currentButton = null!;
    [Authored] private Text _currentStageText = null!;
    [Authored] private Text _unClearStageText = null!;
    [Authored] private SceneObject _iconHolder = null!;

    /// <summary>Harder stages bring more coins.</summary>
    [Authored] private SceneObject _coin = null!;

    [Authored] private Text _coinText = null!;

    /// <summary>The player wants to play this one, which comes next.</summary>
    public event Action Chosen { add => _currentButton.Clicked += value; remove => _currentButton.Clicked -= value; }

    public void UpdateView(PBStageMaster stage, StageProgressState state)
    {
        _clearObj.IsActive = state == StageProgressState.CLEAR;
        _currentObj.IsActive = state == StageProgressState.CURRENT;
        _unClearObj.IsActive = state == StageProgressState.UNCLEAR;
        var isAhead = state != StageProgressState.CLEAR;
        ShowMode((GameMode)stage.GameMode, stage.StageNo, isAhead);
        ShowDifficulty(isAhead ? (GameDifficulty)stage.Difficulty : GameDifficulty.NORMAL);
    }

    /// <summary>The icon of a special mode takes the place of the number.</summary>
    private void ShowMode(GameMode mode, int stageNo, bool isAhead)
    {
        var isSpecial = isAhead && PlayMode.Of(mode).IsSpecial;
        _currentStageText.Value = _unClearStageText.Value = isSpecial ? "" : stageNo.ToStaticString();
        foreach (var old in _iconHolder.Children.ToArray()) old.DestroyNow();
        _iconHolder.IsActive = isSpecial;
        if (!isSpecial || QuentaResources.ModeIcon(mode) is not { } icon) return;
        icon.SetParent(_iconHolder, keepWorld: false);
        icon.Get<BaseAnimatingSprite>()?.PlayAnimation("Stage");
    }

    private void ShowDifficulty(GameDifficulty difficulty)
    {
        _coin.IsActive = difficulty != GameDifficulty.NORMAL;
        _coinText.Value = difficulty == GameDifficulty.HARD ? "x2" : "x3";
    }
}
