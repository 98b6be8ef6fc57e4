/*
 * Draws one stage of the limited reward screen and passes clicks on it, with its cleared state, to
 * HomeLimitedReward.
 */
using PB.Event;

namespace Zorpa;

/// <summary>A stage with a present, which turns over when it is won.</summary>
[Bundleable("Home_LimitedRewardEvent_Item")]
public sealed class HomeLimitedRewardItem : BaseView
{
    private const string DefaultAnimation = "Default", GetAnimation = "Get", ClearAnimation = "Clear";

    [Authored] private Text _stageText = null!;
    [Authored] private Animator _animator = null!;
    [Authored] private Image _rewardItemIcon = null!;
    [Authored] private Text _rewardItemCount = null!;

    private bool _isCleared;

    public PBEventStageInfo Data { get; private set; } = null!;

    /// <summary>
    /// For a win not yet shown, completed comes in as false, so the item starts in its default look
    /// and PlayCinematic can turn it.
    /// </summary>
    public void UpdateItem(PBEventStageInfo stage, bool completed)
    {
        (Data, _isCleared) = (stage, completed);
        _stageText.Value = $"{stage.StageNo}";
        ThumbnailHelper.UpdateItemSprite(_rewardItemIcon, _rewardItemCount, stage.ItemId, stage.ItemCount);
        _animator.Play(completed ? ClearAnimation : DefaultAnimation);
    }

    public void PlayCinematic()
    {
        // From here on a click is answered as already cleared, without another UpdateItem.
        _isCleared = true;
        SoundManager.PlaySfx("event_limitedreaward_turn");
        _animator.Play(GetAnimation);
    }

    /// <summary>
    /// Data and _isCleared are read at the click, so one handler serves whichever stage the item
    /// shows then. The parent must be a HomeLimitedReward, or the cast throws.
    /// </summary>
    protected override void OnInit() => Object.Need<Button>().Clicked += () => ((HomeLimitedReward)_parent!).OnClickStage(Data, _isCleared);
}
