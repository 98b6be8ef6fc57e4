using System.Numerics;
using PB.Enum;

namespace Zorpa;

/// <summary>What a stage asks for, and the button that begins it.</summary>
[Bundleable("Home_P_Entry")]
[Later("the map, other visitors, events and tutorials")]
public partial class HomeEntryPopup : HomeBaseEntryPopup
{
    private const int LastEarlyStage = 3;

    [Authored] private Text _stageText = null!;
    [Authored] private SceneObject _hard = null!;
    [Authored] private SceneObject _veryHard = null!;
    [Authored] private CharacterHolder _characterHolder = null!;
    [Authored] private MissionRow _goals = null!;
    [Authored] private Button _startButton = null!;
    [Authored] private Button _restartButton = null!;

    private bool _isRestart;
    private bool _isFail;
    private bool _lockStart;

    /// <summary>In the first stages there is enough to learn.</summary>
    private bool IsEarly => !_isRestart && StageManager.GetStageType() == PBStageType.Main && StageManager.GetStageNum() <= LastEarlyStage;

    /// <summary>Shows the popup that begins the current stage again.</summary>
    public static void OfferRestart(bool isFail) => UpdateOutGameProductDataInfo(
        () => UIManager.ShowUIByName<HomeEntryPopup>(StageManager.Kind.EntryPopup)?.SetRestart(isFail));

    /// <summary>It begins the stage again that was just played.</summary>
    public virtual void SetRestart(bool isFail)
    {
        (_isRestart, _isFail) = (true, isFail);
        ShowButtons();
        if (!isFail) return;
        _characterHolder.Play("In_Lose");
        SoundManager.PlayBgm("bgm_stagefail_loop");
    }

    /// <summary>In the world, for whatever flies there.</summary>
    public Vector3 GetStartButtonPosition() => _startButton.Transform.Position;

    /// <summary>Shows Gavri's oven when it is on.</summary>
    public void AttachNextEventButton() { }

    public override void OnClickClose()
    {
        if (_lockStart) return;
        // There is no stage to come back to after a loss, and neither when the next one is the only way on.
        if (_isFail || (SceneManager.IsIngameScene && !StageManager.Kind.CanRestart))
        {
            StageManager.Kind.GoHome();
            return;
        }
        base.OnClickClose();
        UIManager.PopState();
        if (SceneManager.IsIngameScene && Game.Cycle.IsUnderPlay()) UIManager.GetUI<InGamePause>()?.Continue();
    }

    public override bool IsItemTouchable() => !_lockStart && !IsEarly;

    protected override void OnInit() => _restartButton.Clicked += OnClickOk;

    protected override void OnShow()
    {
        (_isRestart, _isFail, _lockStart) = (false, false, false);
        ClearSelectedItems();
        OnPopUI();
    }

    /// <summary>Back from the shop, everything is as it was left.</summary>
    protected override void OnPopUI()
    {
        UIManager.ShowUI<HomeTopBar>();
        ShowButtons();
        _characterHolder.ShowPlaying();
        Invalidate();
        CheckCanBuyOutGameItem();
    }

    private void ShowButtons()
    {
        _startButton.Object.IsActive = !_isFail;
        _restartButton.Object.IsActive = _isFail;
    }

    private void Invalidate()
    {
        _stageText.Value = StringHelper.Format(Localizator.ToLocalString("#ui_entry_stage"), StageManager.GetStageNum());
        _goals.ShowGoals(StageManager.GetCombineRelatedGoals());
        var difficulty = (GameDifficulty)StageManager.GetStageDifficulty();
        _hard.IsActive = difficulty == GameDifficulty.HARD;
        _veryHard.IsActive = difficulty == GameDifficulty.VERYHARD;
        Invalidate_OutGameItem();
    }
}
