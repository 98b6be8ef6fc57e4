namespace Zorpa;

/// <summary>One of several things that an event brought.</summary>
[Bundleable("Event_EndReward")]
public sealed class EventEndRewardItem : Component
{
    [Authored] private Image _icon = null!;
    [Authored] private Text _count = null!;

    public void SetItemData(string itemId, int itemCount) => ThumbnailHelper.UpdateItemSprite(_icon, _count, itemId, itemCount);
}
