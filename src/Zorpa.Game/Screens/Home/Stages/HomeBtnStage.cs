namespace Zorpa;

/// <summary>Leads from the town to the next stage.</summary>
[Bundleable("home_btnstage")]
public sealed class HomeBtnStage : BaseUI
{
    /// <summary>A tutorial has led the player through this button.</summary>
    public static bool IsTutorialEntrance { get => false; set { } }

    public void SetNormalEntry() { }

    public void SetExtraEntry() { }

    public void SetNextZoneOpen() { }

    public void ActiveArrow() { }
}
