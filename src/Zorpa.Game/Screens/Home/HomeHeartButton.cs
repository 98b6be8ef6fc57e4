namespace Zorpa;

/// <summary>Shows how fond the visitors are of the player.</summary>
[Bundleable("Home_BtnHeart")]
[Later("the gauge")]
public class HomeHeartButton : BaseUI
{
    /// <summary>What it says when it is pressed.</summary>
    public void HideInfo() { }
}
