namespace Zorpa;

/// <summary>The stars that the player has for decorations.</summary>
public sealed class DecoStarsTutorialComponent : ScreenLookTutorialComponent
{
    protected override SceneObject? Target => On<HomeDecoEdit>("Stars");
}
