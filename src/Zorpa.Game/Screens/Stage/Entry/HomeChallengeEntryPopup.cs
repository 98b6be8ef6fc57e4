namespace Zorpa;

/// <summary>The same before a challenge. Beside it stands the gauge that every try fills.</summary>
[Bundleable("Home_P_ChallengeEntry")]
public sealed partial class HomeChallengeEntryPopup : HomeEntryPopup
{
    protected override void OnShow()
    {
        base.OnShow();
        UIManager.GetUI<HomeHeartButton>()?.HideInfo();
        // Whoever gets here has seen it.
        IsMapKnown = true;
    }

    /// <summary>After a stage the player sees what that has added.</summary>
    protected override void OnPopUI()
    {
        base.OnPopUI();
        var count = StageManager.ExtraStageInfo?.UserGaugeCount ?? 0;
        var gauge = UIManager.ShowUI<HomeChallengeRewardGauge>();
        if (SceneManager.IsIngameScene) gauge?.SetAnimationRewardGauge(count);
        else gauge?.SetHomeRewardGauge(count);
    }

    protected override void OnClose()
    {
        base.OnClose();
        UIManager.CloseUI<HomeChallengeRewardGauge>();
    }
}
