namespace Zorpa;

/// <summary>Where the buttons lead.</summary>
public partial class StageClearPopup
{
    /// <summary>So long a second press of "next" counts as the same one.</summary>
    private const float NextRest = 4;

    private bool _isClickEnable = true;
    private bool _showAchievement;
    private bool _showOvenReward;

    public void OnClickNext()
    {
        if (!_isClickEnable) return;
        _isClickEnable = false;
        Util.DelayedAction(() => _isClickEnable = true, NextRest);
        CheckAchievement(() => AfterOvenReward(GoNext));
    }

    /// <summary>Home, or what stands in its place.</summary>
    public void OnClickTown()
    {
        if (_isClickEnable) CheckAchievement(() => AfterOvenReward(GoTown));
    }

    /// <summary>A tutorial presses the button for the player.</summary>
    public void OnClickNextTutorial() => AfterOvenReward(GoTown);

    /// <summary>
    /// Whoever has just completed something that an event asks for sees that first, and how far all else has come. Most stages
    /// only bring it forward, and then nothing is in the way.
    /// </summary>
    public void CheckAchievement(Action go)
    {
        if (_showAchievement || !UserAchievement.GetAchievementDiff().Exists(diff => diff.IsJustReached)
            || UIManager.ShowUI<AchievementClearPopup>() is not { } feats)
        {
            go();
            return;
        }
        _showAchievement = true;
        // Not when another scene closes it: the player doesn't go there any more.
        feats.OnClickCloseUICallback = go;
    }

    /// <summary>The bread that is in the oven now is shown once, whichever way the player takes.</summary>
    private void AfterOvenReward(Action go)
    {
        if (_showOvenReward || !EventManager.IsOnGavriOvenStageActive || UIManager.ShowUI<InGameGavriOvenReward>() is not { } reward)
        {
            go();
            return;
        }
        _showOvenReward = true;
        reward.Show(go);
    }

    private void GoNext()
    {
        SoundManager.PlayButtonGlobalDefault();
        StageManager.SetNextType();
        if (StageManager.Kind.IsEventOver)
        {
            StageManager.Kind.GoHomeAfterWin();
            return;
        }
        HomeBaseEntryPopup.UpdateOutGameProductDataInfo(() =>
            StageManager.RequestStageBalanceInfo(OpenNextStage, _ => _isClickEnable = true));
    }

    private void OpenNextStage()
    {
        UIManager.PushState();
        UIManager.ShowUI<HomeEntryPopup>()?.AttachNextEventButton();
        HideEffect();
        MoveTo(CoveredDepth);
        DeactiveHideObjects();
    }

    private void GoTown()
    {
        if (!_isClickEnable) return;
        SoundManager.PlayButtonGlobalDefault();
        StageManager.Kind.GoHomeAfterWin();
    }
}
