namespace Zorpa;

/// <summary>The boss is where it was, and has all its life back.</summary>
public class SnakeRecoverPreviewComponent : SkillPreviewComponent
{
    protected override void Act()
    {
        if (Board is not { } board) return;
        board.SnakeRecover();
        if (UIManager.GetUI<InGamePreviewTopBg>() is not { } bar) return;
        bar.PutEffectAway();
        bar.HpMissionChcker.SetToGaugeInPreview(1);
    }
}
