using PB.Item;

namespace Zorpa;

/// <summary>A present for a full heart.</summary>
[Bundleable("Home_HeartReward")]
public sealed class HomeHeartReward : BaseUI
{
    public void ShowReward(PBItemReward? reward) { }
}
