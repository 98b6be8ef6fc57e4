namespace Zorpa;

/// <summary>A preview has no items.</summary>
public class SkillPreviewIngameItemManager : IngameItemManager
{
    public override void OnReadyToStart() => EndMyCycle();

    public override void OnGameStart() => EndMyCycle();
}
