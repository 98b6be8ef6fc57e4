/*
 * Targets the Close object of HomeCostumeEditList and keeps the inherited press.
 */
namespace Zorpa;

/// <summary>Out of the wardrobe.</summary>
public sealed class CostumeCloseBtnClickTutorialComponent : ScreenClickTutorialComponent
{
    protected override SceneObject? Target => On<HomeCostumeEditList>("Close");
}
