using System.Numerics;
using PB.Item;

namespace Zorpa;

/// <summary>Shows how fond the visitors are of the player.</summary>
[Bundleable("Home_BtnHeart")]
public sealed class HomeHeartButton : BaseUI
{
    public void Invalidate() { }

    public void HideInfo() { }

    /// <summary>Hearts fly from there into the gauge, which brings a present with each level.</summary>
    public void OnMissionReward(
        Vector3 pos, int startHeart, int endHeart, int startHeartLevel, IReadOnlyList<PBItemReward> rewards, Action? callback) => callback?.Invoke();
}
