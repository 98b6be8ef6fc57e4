namespace Zorpa;

/// <summary>A player who is learning has no items yet, and no reason to pause.</summary>
public sealed class TutorialIngameItemManager : IngameItemManager
{
    public override void OnReadyToStart()
    {
        UIManager.CloseUI<InGameItem>();
        UIManager.GetUI<InGameTopBg>()?.HidePause();
        EndMyCycle();
    }

    public override void OnGameStart() => EndMyCycle();
    public override void OnReady() => EndMyCycle();
    public override void OnWaitForFire() => EndMyCycle();
    public override void OnFire() => EndMyCycle();

    public override void OnUseSkill() => EndSkillCycle();
    public override void OnEndSkill() => EndSkillCycle();
}
