namespace Zorpa;

/// <summary>Who stands before the wardrobe. A touch only goes on.</summary>
public sealed class HomeCostumeCharTutorialComponent : ScreenClickTutorialComponent
{
    protected override SceneObject? Target => On<HomeCostumeEditList>("Current");

    protected override void Press() => SoundManager.PlayButtonGlobalDefault();
}
