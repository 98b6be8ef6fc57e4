namespace Zorpa;

/// <summary>What a costume is like.</summary>
public sealed class HashTagMaskClickTutorialComponent : ScreenLookTutorialComponent
{
    protected override SceneObject? Target => On<HomeCostumeEditList>("Description");
}
