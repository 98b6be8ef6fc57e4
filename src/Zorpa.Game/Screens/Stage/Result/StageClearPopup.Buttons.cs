using PB.Enum;
using PB.Stage;

namespace Zorpa;

/// <summary>Which ways on there are after each kind of stage.</summary>
public partial class StageClearPopup
{
    private const int StoreReviewStage = 15;
    private const int StagesPerEpisode = 15;

    /// <summary>How the rewards arrive, with and without coins.</summary>
    private const string Appear = "Appear", Appear02 = "Appear02";

    /// <summary>Two ways on, one of them, and the end of it all.</summary>
    private const string Default01 = "Default01", Default02 = "Default02", Default03 = "Default03";

    [Authored] private SceneObject _buttonGroup = null!;
    [Authored] private Button _homeButton = null!;
    [Authored] private Text _homeText = null!;
    [Authored] private Button _nextButton = null!;
    [Authored] private Text _nextText = null!;
    [Authored] private Button _completeButton = null!;
    [Authored] private Text _completeText = null!;

    /// <summary>Ends a climb. It lies outside of the group: it is also the only way on when the event ended meanwhile.</summary>
    [Authored] private Button _goStopButton = null!;

    /// <summary>What the next step of a climb would bring, and the button that leads there.</summary>
    [Authored] private SceneObject _goStopReward = null!;

    [Authored] private Text _goStopRewardText = null!;
    [Authored] private Button _goButton = null!;
    [Authored] private SceneObject _bonusMark = null!;
    [Authored] private Text _bonusText = null!;

    /// <summary>The stage manager may know the next stage already; its balance is still that of the one that was won.</summary>
    private static PBStageBalance? ClearedStage => StageManager.BalanceInfo?.StageBalance;

    private static bool IsEndOfEpisode => ClearedStage?.StageNo % StagesPerEpisode == 0;

    /// <summary>Arranges everything for the kind of stage that was won, and says how its rewards appear.</summary>
    private string ShowStage()
    {
        switch (StageManager.GetStageType())
        {
            case PBStageType.Gostop:
                ShowNormalLayout();
                CountRewards();
                ShowGoStopButtons();
                return Appear02;
            case PBStageType.Limit:
                ShowNormalLayout();
                ShowCompleteButton("#ui_event_btn_complete");
                _rewardBg.IsActive = false;
                return Appear02;
            case PBStageType.Extra:
                ShowChallengeLayout();
                CountRewards();
                ShowCompleteButton("#ui_challenge_msg_complete");
                ShowBonus();
                return Appear;
            default:
                ShowNormalLayout();
                CountRewards();
                ShowMainButtons();
                CheckTutorial();
                return Appear;
        }
    }

    private void ShowNormalLayout()
    {
        (_normalBg.IsActive, _extraBg.IsActive) = (true, false);
        HideButtons();
    }

    private void ShowChallengeLayout()
    {
        PlayAnimation(ExtraShowAnimName);
        (_normalBg.IsActive, _extraBg.IsActive) = (false, true);
        HideButtons();
    }

    private void HideButtons()
    {
        foreach (var thing in new[] { _buttonGroup, _bonusMark, _completeButton.Object, _goStopButton.Object }) thing.IsActive = false;
    }

    private void ShowMainButtons()
    {
        ShowWays(home: true, next: ClearedStage is { } stage && !IsEndOfEpisode && stage.StageNo < Config.CONFIG_MAX_STAGE_NUMBER
            && (GameMode)stage.GameMode is not (GameMode.PACKMAN or GameMode.BOSS));
        _homeText.Value = Localizator.ToLocalString("#ui_ingame_clear_btn_home");
        _nextText.Value = Localizator.ToLocalString("#ui_ingame_clear_btn_next");
        ShowBonus();
        if (IsEndOfEpisode && RewardStorage.HasEpisodeReward)
        {
            _isClickEnable = false;
            Util.Run(ShowEpisodeRewardLater());
        }
        else _buttonGroup.IsActive = true;
    }

    private void ShowWays(bool home, bool next)
    {
        (_homeButton.Object.IsActive, _nextButton.Object.IsActive) = (home, next);
        Arrange(next ? Default01 : Default02);
    }

    private void ShowCompleteButton(string text)
    {
        _completeButton.Object.IsActive = true;
        _completeText.Value = Localizator.ToLocalString(text);
        Arrange(Default03);
    }

    private void ShowBonus()
    {
        var factor = (GameDifficulty)StageManager.GetStageDifficulty() switch
        {
            GameDifficulty.VERYHARD => "X3",
            GameDifficulty.HARD => "X2",
            _ => "",
        };
        _bonusMark.IsActive = factor != "";
        _bonusText.Value = factor;
    }

    private void ShowGoStopButtons()
    {
        _clearedStep = StageManager.GetAchievementSeq();
        if (_clearedStep == GoStopInformation.GetMaxSeq())
        {
            ShowCompleteButton("#ui_event_btn_complete");
            return;
        }
        _goStopButton.Object.IsActive = true;
        if (GoStopInformation.IsCurrentEventOver)
        {
            Arrange(Default02);
            return;
        }
        _goStopReward.IsActive = true;
        if (GoStopInformation.GetNextStageData() is { } next) _goStopRewardText.Value = $"X{next.ItemCount}";
        Arrange(Default01);
    }

    private void Arrange(string state) => _buttonAnimator.Play(_buttonState = state);
}
