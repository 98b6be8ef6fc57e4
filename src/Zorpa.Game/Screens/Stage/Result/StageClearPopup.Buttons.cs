namespace Zorpa;

/// <summary>Which ways on there are.</summary>
public partial class StageClearPopup
{
    /// <summary>How the rewards arrive, with and without a bonus.</summary>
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

    /// <summary>Arranges everything for the kind of stage that was won, and says how its rewards appear.</summary>
    private string ShowStage()
    {
        var kind = StageManager.Kind;
        if (kind.IsAtNight) PlayAnimation(ExtraShowAnimName);
        (_normalBg.IsActive, _extraBg.IsActive) = (!kind.IsAtNight, kind.IsAtNight);
        if (kind.HasRewards) CountRewards();
        _present.IsActive = !kind.HasRewards;
        ShowBonus(kind.HasBonus ? StageManager.GetStageDifficulty() : 0);
        ShowWays(kind.Ways);
        if (kind.HasNewItems) CheckTutorial();
        return kind.HasBonus ? Appear : Appear02;
    }

    private void ShowBonus(int difficulty)
    {
        var factor = (GameDifficulty)difficulty switch
        {
            GameDifficulty.VERYHARD => "X3",
            GameDifficulty.HARD => "X2",
            _ => "",
        };
        _bonusMark.IsActive = factor != "";
        _bonusText.Value = factor;
    }

    private void ShowWays(StageWays ways)
    {
        var isNext = ways.Next && PlayMode.Current.LeadsOn;
        (_homeButton.Object.IsActive, _nextButton.Object.IsActive) = (ways.Home, isNext);
        _homeText.Value = Localizator.ToLocalString("#ui_ingame_clear_btn_home");
        _nextText.Value = Localizator.ToLocalString("#ui_ingame_clear_btn_next");
        (_goStopButton.Object.IsActive, _goStopReward.IsActive) = (ways.Stop, ways.Prize is not null);
        _goStopRewardText.Value = $"X{ways.Prize}";
        _completeButton.Object.IsActive = ways.Complete is not null;
        if (ways.Complete is { } words) _completeText.Value = Localizator.ToLocalString(words);
        var goesOn = isNext || ways.Prize is not null;
        _buttonAnimator.Play(_buttonState = ways.Complete is not null ? Default03 : goesOn ? Default01 : Default02);

        var isPresentFirst = ways.Home && RewardStorage.HasEpisodeReward;
        _buttonGroup.IsActive = ways.Home && !isPresentFirst;
        if (!isPresentFirst) return;
        _isClickEnable = false;
        Util.Run(ShowEpisodeRewardLater());
    }
}
