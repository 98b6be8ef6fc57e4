namespace Zorpa;

/// <summary>Who stands before the wardrobe.</summary>
public sealed class HomeCostumeCharTutorialComponent : ScreenLookTutorialComponent
{
    protected override SceneObject? Target => On<HomeCostumeEditList>("Current");
}
