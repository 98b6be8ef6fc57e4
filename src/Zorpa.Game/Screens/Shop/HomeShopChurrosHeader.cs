/*
 * Puts a header into its default look at each update by switching one part on and the other off.
 */
namespace Zorpa;

/// <summary>Tells what churros are for.</summary>
[Bundleable("Home_ShopChurrosHeader")]
public sealed class HomeShopChurrosHeader : ScrollListItem<string>
{
    [Authored] private SceneObject _default = null!;
    [Authored] private SceneObject _hungry = null!;

    public override void UpdateItem() => (_default.IsActive, _hungry.IsActive) = (true, false);
}
