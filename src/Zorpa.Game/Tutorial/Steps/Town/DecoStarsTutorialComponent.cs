namespace Zorpa;

/// <summary>The stars that the player has for decorations. A touch only goes on.</summary>
public sealed class DecoStarsTutorialComponent : ScreenClickTutorialComponent
{
    protected override SceneObject? Target => On<HomeDecoEdit>("Stars");

    protected override void Press() => SoundManager.PlayButtonGlobalDefault();
}
