namespace Zorpa;

/// <summary>Churros, rubies and coins above the town.</summary>
[Bundleable("home_topbar")]
[Later("the counters")]
public class HomeTopBar : BaseUI
{
    /// <summary>Reads the wallet again.</summary>
    public void UpdateData() { }
}
