namespace Zorpa;

/// <summary>One of the things that wait at the top of a ladder.</summary>
[Bundleable("GoStop_Reward")]
public sealed class GoStopStageRewardItem : BaseView
{
    [Authored] private Image _rewardImage = null!;
    [Authored] private Text _countText = null!;

    public void UpdateItem(string itemId, int count) => ThumbnailHelper.UpdateItemSprite(_rewardImage, _countText, itemId, count);
}
