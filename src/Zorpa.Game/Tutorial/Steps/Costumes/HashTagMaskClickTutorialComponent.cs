namespace Zorpa;

/// <summary>What a costume is like. A touch only goes on.</summary>
public sealed class HashTagMaskClickTutorialComponent : ScreenClickTutorialComponent
{
    protected override SceneObject? Target => On<HomeCostumeEditList>("Description");

    protected override void Press() => SoundManager.PlayButtonGlobalDefault();
}
