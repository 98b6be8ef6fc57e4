using System.Collections;
using PB.Stage;

namespace Zorpa;

/// <summary>A challenge: a star that sleeps, one that is just right for the player, or one that is awake.</summary>
[Bundleable("Home_ChallengeList_Item")]
public sealed class HomeChallengeListItem : BaseView
{
    private const float StampTime = 0.285f;

    [Authored] private Button _button = null!;
    [Authored] private Animator _animator = null!;
    [Authored] private Text _stageIdText = null!;
    [Authored] private Text _recommendedStageIdText = null!;
    [Authored] private SceneObject _clearSection = null!;
    [Authored] private SceneObject _defaultSection = null!;
    [Authored] private SceneObject _recommendSection = null!;

    public int StageNo { get; private set; }

    public bool IsCompleted => _clearSection.IsActive;

    /// <param name="asleep">How the stage stands while it is still to be won.</param>
    public void UpdateItem(int stageNo, PBExtraStage? asleep)
    {
        StageNo = stageNo;
        _stageIdText.Value = _recommendedStageIdText.Value = $"{stageNo:00}";
        _clearSection.IsActive = asleep is null;
        _recommendSection.IsActive = asleep?.IsRecommended() == true;
        _defaultSection.IsActive = asleep?.IsRecommended() == false;
        _animator.Play("Default");
    }

    /// <summary>The star wakes up.</summary>
    public IEnumerator PlayAppear()
    {
        _animator.Play("Appear");
        Util.DelayedAction(() => SoundManager.PlaySfx("event_stamp"), StampTime);
        yield return Util.WaitForSeconds(_animator.Length);
    }

    public void OnClick()
    {
        if (!IsCompleted) (_parent as HomeChallengeMain)?.OnStageClick(StageNo);
    }

    protected override void OnInit() => _button.Clicked += OnClick;
}
