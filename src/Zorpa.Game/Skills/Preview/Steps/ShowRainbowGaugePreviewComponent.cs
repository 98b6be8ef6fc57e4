/*
 * Shows the top bar before the pops set their rainbow start.
 */
namespace Zorpa;

public class ShowRainbowGaugePreviewComponent : SkillPreviewComponent
{
    protected override void Act()
    {
        UIManager.ShowUI<InGamePreviewTopBg>()?.HidePause();
        Game.Pops.SetRainbowStartPos();
    }
}
