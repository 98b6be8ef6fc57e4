/*
 * Adds a present to a stamp and lets the player take it. A click must pass the lock and
 * CanBeRewarded before the server is asked; the reply marks the record and, if the view is still
 * on screen, starts Complete. That locks the presents of the whole card, plays the postmark,
 * redraws the stamp, shows the reward and releases the lock shortly after. At all other times
 * SetClearUI picks the animation from the progress.
 */
using PB.Event;

namespace Zorpa;

/// <summary>A stamp that brings something by itself.</summary>
[Bundleable("Home_P_StampEventAchievementReward")]
public sealed class HomeStampEventAchievementReward : HomeStampEventAchievement
{
    private const string DefaultAnimation = "Default";
    private const string RewardableAnimation = "Reward";
    private const string CompleteAnimation = "Complete";
    private const string CompleteDefaultAnimation = "CompleteDefault";

    /// <summary>A second tap on the present must not take the next one.</summary>
    private const float ReleaseDelay = 0.1f;

    [Authored] private Button _rewardButton = null!;
    [Authored] private Animator _rewardAnimator = null!;
    [Authored] private Image _commonRewardImage = null!;
    [Authored] private Text _commonRewardCount = null!;
    [Authored] private Image _receiveRewardImage = null!;
    [Authored] private Text _receiveRewardCount = null!;

    /// <summary>
    /// Set for all presents at once through the card, so one that is being taken blocks its
    /// neighbours too.
    /// </summary>
    private bool _isActivate = true;

    /// <summary>
    /// The cast throws under any other parent, so this view belongs only on a HomeStampEvent.
    /// </summary>
    private HomeStampEvent Card => (HomeStampEvent)_parent!;

    public void Lock() => _isActivate = false;

    public void Release() => _isActivate = true;

    /// <summary>Takes the present, which lies in the letter box then.</summary>
    public void OnClickReward()
    {
        if (!_isActivate) return;
        SoundManager.PlayButtonGlobalDefault();
        if (!AchievementData.CanBeRewarded(UserData)) return;
        // Copied for the reply, by which time this view may show another stamp.
        var (eventNo, seq) = (EventNo, AchievementData.Seq);
        EventReward.Request<HomeStampEvent>(ServerAPI.StampRewardApi(eventNo, seq), reply =>
        {
            if (reply.UserReward is []) return;
            // The record is marked even if the view has gone, so the present shows as taken next
            // time; only the animation is left out.
            UserAchievement.GetUserAchievementByEventNoAndSeq(eventNo, seq)?.Rewarded = true;
            if (Object.IsActiveInTree) Complete(reply);
        });
    }

    /// <param name="ended">Only when the card is still open then.</param>
    public void PlayRewardAnimation(string state, Action? ended = null)
    {
        _rewardAnimator.Play(state);
        if (ended is not null) Run(Util.Delay(ended, _rewardAnimator.Length));
    }

    public override void UpdateUI()
    {
        base.UpdateUI();
        ThumbnailHelper.UpdateItemSprite(_commonRewardImage, _commonRewardCount, AchievementData.ItemId, AchievementData.ItemCount);
        ThumbnailHelper.UpdateItemSprite(_receiveRewardImage, _receiveRewardCount, AchievementData.ItemId, AchievementData.ItemCount);
    }

    protected override void OnInit() => _rewardButton.Clicked += OnClickReward;

    protected override void SetClearUI(bool isClear)
    {
        base.SetClearUI(isClear);
        // With a goal of 30, a count of 12 plays Default, 30 plays Reward, and 30 with the present
        // taken plays CompleteDefault. A reached goal implies a record, which the last two cases
        // rely on.
        PlayRewardAnimation(!isClear ? DefaultAnimation : UserData!.Rewarded ? CompleteDefaultAnimation : RewardableAnimation);
    }

    /// <summary>The postmark lands, then the player sees what it brought. One after the other.</summary>
    private void Complete(PBUserAchievementEventReward reply)
    {
        // Must be paired with the release at the end of the callback, or no present on this card
        // could be taken until it is built again.
        Card.RewardButtonLock();
        SoundManager.PlaySfx("event_stamp");
        PlayRewardAnimation(CompleteAnimation, () =>
        {
            // Rewarded is already true here, so the redraw settles on CompleteDefault and doesn't
            // offer the present again.
            UpdateUI();
            EventReward.Show(reply.UserReward, reply.IsReceivedLetter);
            Run(Util.Delay(Card.RewardButtonRelease, ReleaseDelay));
        });
    }
}
