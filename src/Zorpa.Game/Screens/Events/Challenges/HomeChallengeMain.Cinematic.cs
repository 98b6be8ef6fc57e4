using System.Collections;
using PB.Common;
using PB.Enum;

namespace Zorpa;

// What a stage has changed: a star wakes up, and with the last one of a page come a present and new stars.
public sealed partial class HomeChallengeMain
{
    private const float CompleteTime = 1;

    /// <summary>New stars rise so long at least.</summary>
    private const float OpenTime = 1.5f;

    [Authored] private SceneObject _complete = null!;

    private Routine? _cinematic;

    /// <summary>A challenge was just won, and the list hasn't shown it yet.</summary>
    public static bool NEED_SHOW_ITEM_APPEAR
    {
        get => StageNews.Current.IsChallengeWon;
        set => StageNews.Current.IsChallengeWon = value;
    }

    /// <summary>There is something to see, and the buttons wait for it.</summary>
    public bool IsBusy => _cinematic is { IsRunning: true };

    /// <summary>For whoever comes back from a stage.</summary>
    public void PlayCinematic()
    {
        _cinematic?.Stop();
        _cinematic = Run(Cinematic());
    }

    private IEnumerator Cinematic()
    {
        if (FindNewlyWon() is { } star) yield return star.PlayAppear();
        if (StageManager.ExtraStageInfo is not { ExtraStageList.Count: 0 }) yield break;
        yield return ShowComplete();
        yield return CheckReward();
        if (_stars[^1].StageNo < Config.EXTRA_STAGE_OPEN_LIMIT) yield return UnlockNewStageGroup();
    }

    /// <summary>Only once.</summary>
    private HomeChallengeListItem? FindNewlyWon()
    {
        if (!NEED_SHOW_ITEM_APPEAR) return null;
        NEED_SHOW_ITEM_APPEAR = false;
        return StageManager.GetPreviousStageType() == PBStageType.Extra
            ? _stars.Find(star => star.IsCompleted && star.StageNo == StageManager.GetPreviousStageNum())
            : null;
    }

    private IEnumerator ShowComplete()
    {
        SoundManager.PlaySfx("challenge_complete");
        (_complete.IsActive, _challengeText.IsActive) = (true, false);
        try
        {
            yield return Util.WaitForSeconds(CompleteTime);
        }
        finally
        {
            (_complete.IsActive, _challengeText.IsActive) = (false, true);
        }
    }

    /// <summary>What the whole page has brought: a photo is in the album by now, everything else in the letter box.</summary>
    private static IEnumerator CheckReward()
    {
        if (!RewardStorage.HasEpisodeReward) yield break;
        var (itemId, count) = RewardStorage.EpisodeRewardInfo.First();
        if (MasterData.GetItem(itemId) is not { } item || UIManager.ShowUI<StageClearRewardPopup>() is not { } popup) yield break;
        RewardStorage.ClearReward();
        popup.SetData(itemId, count, item.Type == ItemType.PHOTO ? "#ui_challenge_msg_specialphoto" : "#ui_challenge_msg_giftbox", "");
        yield return Wait.Until(() => !popup.IsActive);
    }

    /// <summary>When that fails, the town's button tries it again.</summary>
    private IEnumerator UnlockNewStageGroup()
    {
        if (UIManager.ShowUI<HomeChallengeOpenStage>() is not { } popup) yield break;
        try
        {
            var opening = new Question<PBValidationResponse>(popup.OpenStage);
            yield return Util.WaitForSeconds(OpenTime);
            yield return opening.Answer;
            if (opening.IsAgreed) UpdateMainPage();
            else HomeButtons.TellRefusal(opening.Reason!);
        }
        finally
        {
            UIManager.Close(popup);
        }
    }
}
