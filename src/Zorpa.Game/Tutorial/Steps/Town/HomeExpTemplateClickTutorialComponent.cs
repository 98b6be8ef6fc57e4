namespace Zorpa;

/// <summary>The gauge of hearts. A touch only goes on.</summary>
public sealed class HomeExpTemplateClickTutorialComponent : ScreenClickTutorialComponent
{
    protected override SceneObject? Target => On<HomeHeartButton>("Button");

    protected override void Press() => SoundManager.PlayButtonGlobalDefault();
}
