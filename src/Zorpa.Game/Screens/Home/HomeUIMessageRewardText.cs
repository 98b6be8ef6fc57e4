using System.Numerics;

namespace Zorpa;

/// <summary>One kind of goods in a <see cref="HomeUIMessage"/>.</summary>
public sealed class HomeUIMessageRewardText : Component
{
    [Authored] private Image _rewardImage = null!;
    [Authored] private Text _rewardCount = null!;

    /// <summary>Where the goods begin to fly.</summary>
    public Vector3 IconPivot => _rewardImage.Transform.Position;

    /// <summary>Unknown goods leave it as it was.</summary>
    public void SetReward(ItemData? item, int count)
    {
        if (item is null) return;
        _rewardImage.Sprite = QuentaResources.Thumbnail(item, count);
        _rewardCount.Value = $"X{count}";
    }
}
