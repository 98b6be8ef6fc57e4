namespace Zorpa;

/// <summary>A step of a ladder: what it adds to the pot, and whether the player was there.</summary>
[Bundleable("GoStop_Stage")]
public sealed class GoStopStageItem : BaseView
{
    [Authored] private Text _stageText = null!;
    [Authored] private Animator _animator = null!;
    [Authored] private SceneObject _stageRewardObj = null!;
    [Authored] private Text _stageRewardCountText = null!;

    private GoStopStageListData _data = null!;

    /// <summary>Climbed, still to come, next, out of reach because the player stopped, and where that was.</summary>
    public enum GoStopStageState { CLEAR, UNCLEAR, CURRENT, STOP, STOP_TEXT }

    public void UpdateItem(GoStopStageListData data, GoStopStageState state)
    {
        _data = data;
        _stageText.Value = $"{data.ViewStageNo}";
        _stageRewardCountText.Value = $"{data.SubMasterData.ItemCount}";
        _stageRewardObj.IsActive = state is GoStopStageState.UNCLEAR or GoStopStageState.CURRENT;
        _animator.Play(state switch
        {
            GoStopStageState.CLEAR => "Clear",
            GoStopStageState.CURRENT => "Current",
            GoStopStageState.STOP => "Stop",
            GoStopStageState.STOP_TEXT => "StopText",
            _ => "Default",
        });
    }

    protected override void OnInit() => Object.Need<Button>().Clicked += OnClick;

    private void OnClick()
    {
        if (UIManager.CheckHomeButton()) return;
        UIManager.HomeButtonClicked();
        SoundManager.PlayButtonGlobalDefault();
        ((GoStopStagePopup)_parent!).OnClickStage(_data);
    }
}
