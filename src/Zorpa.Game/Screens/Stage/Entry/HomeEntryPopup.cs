using System.Numerics;
using PB.Enum;

namespace Zorpa;

/// <summary>What a stage asks for, and the button that begins it, for the first time or again.</summary>
[Bundleable("Home_P_Entry")]
public partial class HomeEntryPopup : HomeBaseEntryPopup
{
    private const int LastEarlyStage = 3;

    [Authored] private CharacterHolder _characterHolder = null!;
    [Authored] private SceneObject _rain = null!;
    [Authored] private Group _buttons = null!;
    [Authored] private Button _startButton = null!;
    [Authored] private SceneObject _price = null!;
    [Authored] private Button _restartButton = null!;
    [Authored] private Button _mapButton = null!;
    [Authored] private Button _changeButton = null!;

    /// <summary>An arrow down to the big button. Words about things to take along would only be in its way.</summary>
    [Authored] private SceneObject _guide = null!;

    [Authored] private SceneObject _tip = null!;

    private bool _isRestart;
    private bool _isFail;

    /// <summary>A stage is about to begin.</summary>
    private bool _isLocked;

    private static bool IsMain => StageManager.GetStageType() == PBStageType.Main;

    /// <summary>In the first stages there is enough to learn: only the big button can be pressed, and an arrow shows it.</summary>
    private bool IsEarly => !_isRestart && IsMain && StageManager.GetStageNum() <= LastEarlyStage;

    /// <summary>Shows the popup that begins the current stage again.</summary>
    public static void OfferRestart(bool isFail) => UpdateOutGameProductDataInfo(
        () => UIManager.ShowUIByName<HomeEntryPopup>(StageManager.Kind.EntryPopup)?.SetRestart(isFail));

    /// <summary>It begins the stage again that was just played.</summary>
    public virtual void SetRestart(bool isFail)
    {
        (_isRestart, _isFail) = (true, isFail);
        ShowButtons();
        AttachEventButton()?.SetEmpty();
        if (!isFail) return;
        ShowMood();
        SoundManager.PlayBgm("bgm_stagefail_loop");
    }

    public Vector3 GetStartButtonPosition() => _startButton.Transform.Position;

    public override void OnClickClose()
    {
        if (_isLocked || IsEarly) return;
        // There is no stage to come back to after a loss, and neither when the next one is the only way on.
        if (_isFail || (SceneManager.IsIngameScene && !StageManager.Kind.CanRestart))
        {
            StageManager.Kind.GoHome();
            return;
        }
        base.OnClickClose();
        UIManager.PopState();
        if (SceneManager.IsHomeScene) GoOnAtHome();
        else if (SceneManager.IsIngameScene && Game.Cycle.IsUnderPlay()) UIManager.GetUI<InGamePause>()?.Continue();
    }

    public override bool IsItemTouchable() => !_isLocked && !IsEarly;

    /// <summary>While a stage is about to begin, nothing else can be pressed, here and elsewhere.</summary>
    public void LockAllButtons() => SetLocked(true);

    public void UnlockAllButtons() => SetLocked(false);

    protected override void OnInit()
    {
        _restartButton.Clicked += OnClickOk;
        _mapButton.Clicked += OnClickStageProgress;
        _changeButton.Clicked += OnClickChangeCharacter;
    }

    protected override void OnShow()
    {
        (_isRestart, _isFail) = (false, false);
        UnlockAllButtons();
        ClearSelectedItems();
        OnSelectLock();
        OnPopUI();
        if (!IsEarly && IsMain) MakeRoom();
        Home.Tutorial?.StartTutorialOnOpenEntryPopup();
    }

    /// <summary>Back from the shop, everything is as it was left.</summary>
    protected override void OnPopUI()
    {
        ShowItemRow(isLesson: false);
        ShowButtons();
        _characterHolder.Show(CharacterManager.InGameCharacterId);
        ShowMood();
        Invalidate();
        AttachEventButton();
        CheckCanBuyOutGameItem();
    }

    /// <summary>However it goes, others can be pressed again.</summary>
    protected override void OnClose()
    {
        if (_isLocked) UnlockAllButtons();
    }

    /// <summary>The town was only waiting for the player.</summary>
    private static void GoOnAtHome()
    {
        if (HomeGacha.LastBuyCharId != "") Home.SuddenlyTutorial?.CheckAndStartTutorialOnCharMissionStart();
        if (!HomeBtnStage.IsTutorialEntrance) return;
        HomeBtnStage.IsTutorialEntrance = false;
        HomeToDo.Start(isSpotCinematic: false);
    }

    private void SetLocked(bool isLocked) => (_isLocked, UIManager.IsBusy, _buttons.IsInteractive) = (isLocked, isLocked, !isLocked);

    /// <summary>Who can't press a button doesn't see it.</summary>
    private void ShowButtons()
    {
        var isEarly = IsEarly;
        if (isEarly) UIManager.CloseUI<HomeTopBar>();
        else UIManager.ShowUI<HomeTopBar>();
        _startButton.Object.IsActive = !_isFail;
        _restartButton.Object.IsActive = _isFail;
        _price.IsActive = !IsFree;
        ShowGuide(isEarly);
        _closeButton!.Object.IsActive = !isEarly;
        _mapButton.Object.IsActive = !isEarly && IsMain;
        _changeButton.Object.IsActive = !isEarly;
        _items.IsActive = !isEarly && !_tutorialItems.IsActive;
        if (!isEarly) Invalidate_OutGameItem();
    }

    /// <summary>After a loss it rains, as on the stage.</summary>
    private void ShowMood()
    {
        _characterHolder.Play(_isFail ? "In_Lose" : "Idle");
        _rain.IsActive = _isFail;
    }

    private void ShowGuide(bool isShown) => (_guide.IsActive, _tip.IsActive) = (isShown, !isShown);
}
