/*
 * Lets the board play the hit, then sets the bar to 0.8; without a preview board neither happens.
 */
namespace Zorpa;

/// <summary>The boss is hit and thrown back.</summary>
public class SnakeDamagePreviewComponent : SkillPreviewComponent
{
    private const float LifeLeft = 0.8f;

    protected override void Act()
    {
        if (Board is not { } board) return;
        board.SnakeDamage();
        UIManager.GetUI<InGamePreviewTopBg>()?.HpMissionChcker.SetToGaugeInPreview(LifeLeft);
    }
}
