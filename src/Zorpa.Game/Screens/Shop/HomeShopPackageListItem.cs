/*
 * Passes an item's id and count to ThumbnailHelper, together with the image and the text to fill.
 */
namespace Zorpa;

/// <summary>One thing in a package.</summary>
[Bundleable("Home_ShopPackageItem")]
public sealed class HomeShopPackageListItem : Component
{
    [Authored] private Image _icon = null!;
    [Authored] private Text _count = null!;

    public void SetUI(string itemId, int count) => ThumbnailHelper.UpdateItemSprite(_icon, _count, itemId, count);
}
