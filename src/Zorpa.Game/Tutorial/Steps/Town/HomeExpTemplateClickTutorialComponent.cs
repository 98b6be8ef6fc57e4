/*
 * Points out the heart button; a touch plays a sound and doesn't click it.
 */
namespace Zorpa;

/// <summary>The gauge of hearts.</summary>
public sealed class HomeExpTemplateClickTutorialComponent : ScreenLookTutorialComponent
{
    protected override SceneObject? Target => On<HomeHeartButton>("Button");
}
