namespace Zorpa;

/// <summary>The same before a challenge.</summary>
[Bundleable("Home_P_ChallengeEntry")]
[Later("challenges")]
public partial class HomeChallengeEntryPopup : HomeEntryPopup
{
    /// <summary>Beside it stands the gauge that every try fills.</summary>
    public override void SetRestart(bool isFail)
    {
        base.SetRestart(isFail);
        UIManager.ShowUI<HomeChallengeRewardGauge>()?.SetAnimationRewardGauge(StageManager.ExtraStageInfo?.UserGaugeCount ?? 0);
    }
}
