using System.Numerics;

namespace Zorpa;

/// <summary>Churros, rubies and coins above the town.</summary>
[Bundleable("home_topbar")]
[Later("the counters")]
public class HomeTopBar : BaseUI
{
    /// <summary>Reads the wallet again.</summary>
    public void UpdateData() { }

    /// <summary>Churros fly from there into their counter.</summary>
    public void PlayAddChurros(Vector3 origin) { }

    public void PlayAddCoin(Vector3 origin) { }

    public void PlayAddRuby(Vector3 origin) { }
}
