namespace Zorpa;

/// <summary>What else there is to wear. A touch only goes on.</summary>
public sealed class CostumeEditClickTutorialComponent : ScreenClickTutorialComponent
{
    protected override SceneObject? Target => On<HomeCostumeEditList>("Costumes");

    protected override void Press() => SoundManager.PlayButtonGlobalDefault();
}
