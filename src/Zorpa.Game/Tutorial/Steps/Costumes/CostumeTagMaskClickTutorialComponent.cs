namespace Zorpa;

/// <summary>What a costume lets its visitor do.</summary>
public sealed class CostumeTagMaskClickTutorialComponent : ScreenLookTutorialComponent
{
    protected override SceneObject? Target => On<HomeCostumeEditList>("Skill");
}
