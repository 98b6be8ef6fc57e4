/*
 * Fills the picture, name and description for one attendance reward, all from the item that its
 * ItemId names in the master data.
 */
using PB.Event;

namespace Zorpa;

/// <summary>A day's present with its name and what it is good for.</summary>
public sealed class SelectedAttendReward : Component
{
    [Authored] private Image _rewardImage = null!;
    [Authored] private Text _rewardNameAndCount = null!;
    [Authored] private Text _rewardDescription = null!;

    public void UpdateUI(PBAttendanceEventReward reward)
    {
        // An unknown item changes nothing, so whatever was shown before stays. A known one named
        // "Coin" with a count of 5 reads "Coin x5".
        if (MasterData.GetItem(reward.ItemId) is not { } item) return;
        _rewardImage.Sprite = QuentaResources.Thumbnail(item, reward.ItemCount);
        _rewardNameAndCount.Value = $"{item.Name} x{reward.ItemCount}";
        _rewardDescription.Value = item.Description;
    }
}
