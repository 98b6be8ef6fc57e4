using PB.Common;
using PB.Stage;

namespace Zorpa;

/// <summary>What a stage asks for, and the button that begins it.</summary>
[Bundleable("Home_P_Entry")]
[Later("items, the map, other visitors, events and tutorials")]
public partial class HomeEntryPopup : HomeBaseEntryPopup
{
    /// <summary>So long the pressed button is seen before the stage comes.</summary>
    private const float PressTime = 1;

    /// <summary>What the server answers to who has no churros left.</summary>
    private const int NoChurros = 1012;

    [Authored] private Text _stageText = null!;
    [Authored] private SceneObject _hard = null!;
    [Authored] private SceneObject _veryHard = null!;
    [Authored] private SceneObject _characterHolder = null!;
    [Authored] private MissionRow _goals = null!;
    [Authored] private Button _startButton = null!;
    [Authored] private Button _restartButton = null!;

    private CharacterBody? _characterInstance;
    private bool _isRestart;
    private bool _isFail;
    private bool _lockStart;

    /// <summary>Tells the server that the current stage begins, takes over what the player has left, and goes there.</summary>
    public static void RequestStageStart(Action<PBValidationResponse> failCallback) => StageManager.SettleLastStage(() =>
    {
        var request = new PBGameStartRequest
        {
            StageNo = StageManager.GetStageNum(),
            StageType = StageManager.GetStageType(),
            EventNo = StageManager.GetStageEventNo(),
            AchievementSeq = StageManager.GetAchievementSeq(),
            TimeStamp = TimeManager.NowUnixTimeMilliSeconds,
        };
        Server.Request<PBGameStartResponse, PBValidationResponse>(ServerAPI.GAME_START, request, OnResponseStageStart, failCallback);
    });

    /// <summary>Shows the popup that begins the current stage again.</summary>
    public static void OfferRestart(bool isFail) => UpdateOutGameProductDataInfo(
        () => UIManager.ShowUIByName<HomeEntryPopup>(StageManager.Kind.EntryPopup)?.SetRestart(isFail));

    /// <summary>Why the stage doesn't begin, for the player.</summary>
    public static string Explain(PBValidationResponse refusal) => refusal.ErrorCode == NoChurros
        ? "#tip_churros_desc"
        : new PBFailResponse { ErrorCode = refusal.ErrorCode }.ToErrorMessage();

    /// <summary>It begins the stage again that was just played.</summary>
    public virtual void SetRestart(bool isFail)
    {
        (_isRestart, _isFail) = (true, isFail);
        ShowButtons();
        if (!isFail) return;
        _characterInstance?.PlayAnimation("In_Lose");
        SoundManager.PlayBgm("bgm_stagefail_loop");
    }

    /// <summary>Shows Gavri's oven when it is on.</summary>
    public void AttachNextEventButton() { }

    public override void OnClickOk()
    {
        if (_lockStart) return;
        base.OnClickOk();
        _lockStart = true;
        SoundManager.PlaySfx("ui_click_start");
        Util.DelayedAction(() =>
        {
            if (_isRestart && !_isFail) StageManager.Giveup(Send);
            else Send();
        }, PressTime);

        void Send() => RequestStageStart(OnFailStageStart);
    }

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

    protected override void OnInit() => _restartButton.Clicked += OnClickOk;

    protected override void OnShow()
    {
        UIManager.ShowUI<HomeTopBar>();
        (_isRestart, _isFail, _lockStart) = (false, false, false);
        ShowButtons();
        GenerateCharacter();
        Invalidate();
    }

    /// <summary>Errors without a number were told already.</summary>
    private void OnFailStageStart(PBValidationResponse refusal)
    {
        _lockStart = false;
        if (refusal.ErrorCode == 0) return;
        Dialogue.Show<ImagePopup>(Dialogue.BadNews(Explain(refusal)), null, null);
    }

    private static void OnResponseStageStart(PBGameStartResponse reply)
    {
        foreach (var item in reply.UserItems) AppDirector.Player!.SetItems(item.ItemId, item.Amount);
        if (SceneManager.IsIngameScene)
        {
            StageManager.SetNextStageTypeEventDataOnInGameStart();
            Game.OnCloseGameScene();
        }
        SceneManager.LoadGameScene();
    }

    private void ShowButtons()
    {
        _startButton.Object.IsActive = !_isFail;
        _restartButton.Object.IsActive = _isFail;
    }

    private void GenerateCharacter()
    {
        if (_characterInstance.Exists()) CharacterManager.CollectCharacter(_characterInstance);
        _characterInstance = CharacterManager.InstantiateIngameCharacter();
        if (!_characterInstance.Exists()) return;
        _characterInstance.InitUi();
        _characterInstance.SetParentUiHolder(_characterHolder, isCentred: false);
    }

    private void Invalidate()
    {
        _stageText.Value = StringHelper.Format(Localizator.ToLocalString("#ui_entry_stage"), StageManager.GetStageNum());
        _goals.ShowGoals(StageManager.GetCombineRelatedGoals());
        var difficulty = (GameDifficulty)StageManager.GetStageDifficulty();
        _hard.IsActive = difficulty == GameDifficulty.HARD;
        _veryHard.IsActive = difficulty == GameDifficulty.VERYHARD;
    }
}
