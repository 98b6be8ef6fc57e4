namespace Zorpa;

/// <summary>Fills with every challenge, up to a reward.</summary>
[Bundleable("Home_Challenge_RewardGauge")]
[Later("the gauge")]
public class HomeChallengeRewardGauge : BaseUI
{
    public void SetAnimationRewardGauge(int count) { }

    protected override void OnEnabled() => StageManager.ExtraStageGaugeMoved += SetAnimationRewardGauge;

    protected override void OnDisabled() => StageManager.ExtraStageGaugeMoved -= SetAnimationRewardGauge;
}
