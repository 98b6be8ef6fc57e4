namespace Zorpa;

/// <summary>What else there is to wear.</summary>
public sealed class CostumeEditClickTutorialComponent : ScreenLookTutorialComponent
{
    protected override SceneObject? Target => On<HomeCostumeEditList>("Costumes");
}
