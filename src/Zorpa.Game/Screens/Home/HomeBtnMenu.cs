namespace Zorpa;

/// <summary>The menu below the town.</summary>
[Bundleable("home_btnmenu")]
public sealed class HomeBtnMenu : BaseUI
{
    public void ShowGoBackCurrentZoneActor() { }

    public void HideGoBackCurrentZoneActor() { }
}
