using System.Collections;

namespace Zorpa;

/// <summary>What the stage brought, and what comes with the last one of an episode.</summary>
public partial class StageClearPopup
{
    private const float CoinGetDelay = 0.36f;

    /// <summary>Until then the player sees what the stage itself has brought.</summary>
    private const float PresentDelay = 1.7f;

    [Authored] private ResultCounter _coinText = null!;
    [Authored] private ResultCounter _starText = null!;
    [Authored] private SceneObject _rewardBg = null!;

    /// <summary>What isn't shown before the player is home lies there wrapped up.</summary>
    [Authored] private SceneObject _present = null!;

    private void ClearRewards()
    {
        _coinText.Clear();
        _starText.Clear();
        _rewardBg.IsActive = false;
    }

    /// <summary>Who can stop or go on for more sees what there is to lose.</summary>
    private void CountRewards()
    {
        DelayedAction(() => UIManager.GetUI<HomeTopBar>()?.PlayCoinGetAnimation(), CoinGetDelay);
        _coinText.CountTo(RewardStorage.GetRewardCount("coin") + StageManager.Kind.EarnedCoins);
        _starText.CountTo(RewardStorage.GetRewardCount("star"));
    }

    /// <summary>Not before the player has answered whatever is asked meanwhile.</summary>
    private IEnumerator ShowEpisodeRewardLater()
    {
        yield return Util.WaitForSeconds(PresentDelay);
        while (UIManager.GetLastDlg().Exists()) yield return Util.WaitForSeconds(0.1f);
        ShowEpisodeReward();
    }

    private void ShowEpisodeReward()
    {
        _isClickEnable = true;
        var (itemId, count) = RewardStorage.EpisodeRewardInfo.First();
        if (UIManager.ShowUI<StageClearRewardPopup>() is not { } popup)
        {
            ShowButtonsAfterReward();
            return;
        }
        HideEffect();
        popup.SetData(itemId, count, "#ui_resultpage_msg_reward", "");
        popup.OnCloseUICallback = () =>
        {
            popup.OnCloseUICallback = null;
            ShowButtonsAfterReward();
        };
    }

    private void ShowButtonsAfterReward()
    {
        _buttonGroup.IsActive = true;
        _buttonAnimator.Play(_buttonState);
        _characterHolder.Play(CharacterWinAnimName);
        ShowEffect();
    }
}
