namespace Zorpa;

/// <summary>What a costume lets its visitor do. A touch only goes on.</summary>
public sealed class CostumeTagMaskClickTutorialComponent : ScreenClickTutorialComponent
{
    protected override SceneObject? Target => On<HomeCostumeEditList>("Skill");

    protected override void Press() => SoundManager.PlayButtonGlobalDefault();
}
