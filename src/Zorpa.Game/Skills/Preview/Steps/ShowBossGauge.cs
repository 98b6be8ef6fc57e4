namespace Zorpa;

/// <summary>The bar of a boss who has lost nothing yet.</summary>
public class ShowBossGauge : SkillPreviewComponent
{
    protected override void Act()
    {
        if (UIManager.ShowUI<InGamePreviewTopBg>() is not { } bar) return;
        bar.HidePause();
        bar.InitBossMissionPreview();
        bar.PutEffectAway();
        bar.HpMissionChcker.InitInPreview();
    }
}
