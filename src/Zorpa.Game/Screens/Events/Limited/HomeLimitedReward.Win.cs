/*
 * Plays what the last win brought: first the stage's own present, then the grand one. SetData
 * starts ShowWin after the stages are drawn, as ShowStages finds the item that is to turn over.
 * Two flags in StageNews say what is still to be shown, and each is cleared as its part begins, so
 * a later redraw shows the finished state.
 */
using System.Collections;

namespace Zorpa;

// What the last stage brought. The player sees it once.
public sealed partial class HomeLimitedReward
{
    private const float TurnTime = 2.7f;

    [Authored] private SceneObject _systemPopup = null!;
    [Authored] private Image _systemPopupItemIcon = null!;
    [Authored] private Text _systemPopupItemCountText = null!;
    [Authored] private Animator _systemPopupAnimator = null!;
    [Authored] private Area _systemPopupRewardRect = null!;

    /// <summary>One of the stages was just won, and the screen hasn't shown it yet.</summary>
    public static bool NeedStageRewardCinematicPlay
    {
        get => StageNews.Current.IsLimitedWon;
        set => StageNews.Current.IsLimitedWon = value;
    }

    /// <summary>That win also brought the grand present.</summary>
    public static bool ReceivedLimitedReward
    {
        get => StageNews.Current.IsGrandRewardWon;
        set => StageNews.Current.IsGrandRewardWon = value;
    }

    /// <summary>No stage can be chosen meanwhile.</summary>
    public bool IsPlayingCinematic { get; private set; }

    private IEnumerator ShowWin()
    {
        // Set even when there is no news, so clicks on stages are ignored for the first second as
        // well.
        IsPlayingCinematic = true;
        try
        {
            yield return Util.WaitForSeconds(1);
            if (NeedStageRewardCinematicPlay)
            {
                // Cleared before the animation: ShowStages draws the stage as uncleared while this
                // is true.
                NeedStageRewardCinematicPlay = false;
                if (_previousPlayedStageInfo is { } won) yield return ShowPresent(won);
            }
            if (ReceivedLimitedReward) yield return HandOverPrize();
        }
        finally
        {
            // In a finally, because OnClickStage turns away clicks for as long as this is true.
            IsPlayingCinematic = false;
        }
    }

    private IEnumerator ShowPresent(HomeLimitedRewardItem won)
    {
        won.PlayCinematic();
        // The item gets its time to turn before the popup covers the screen.
        yield return Util.WaitForSeconds(TurnTime);
        ThumbnailHelper.UpdateItemSprite(_systemPopupItemIcon, _systemPopupItemCountText, won.Data.ItemId, won.Data.ItemCount);
        _systemPopup.IsActive = true;
        // Follows the new text and the activation, so that the layout fits the present now shown.
        _systemPopupRewardRect.Rebuild();
        try
        {
            yield return Util.WaitForSeconds(_systemPopupAnimator.Length);
        }
        finally
        {
            _systemPopup.IsActive = false;
        }
    }

    private IEnumerator HandOverPrize()
    {
        ReceivedLimitedReward = false;
        if (_data.EventRewardItem.FirstOrDefault() is { } prize && UIManager.ShowUI<StageClearRewardPopup>() is { } popup)
        {
            popup.SetData(prize.ItemId, prize.ItemCount, "#ui_event_limited_rewardmsg", "");
            // The stamp waits until the player has closed the popup. Without a prize entry or a
            // popup it comes at once.
            yield return Wait.Until(() => !popup.IsActive);
        }
        SetOwned(GetAnimation);
    }
}
