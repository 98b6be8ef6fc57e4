namespace Zorpa;

/// <summary>Shows something on an open screen. A touch only goes on.</summary>
public abstract class ScreenLookTutorialComponent : ScreenClickTutorialComponent
{
    protected sealed override void Press() => SoundManager.PlayButtonGlobalDefault();
}
