namespace Zorpa;

/// <summary>Who a visitor is, and what it can do. A touch only goes on.</summary>
public sealed class CharInfoTutorialComponent : ScreenClickTutorialComponent
{
    protected override SceneObject? Target => On<HomeCharacterList>("Info");

    protected override void Press() => SoundManager.PlayButtonGlobalDefault();
}
