namespace Zorpa;

/// <summary>Who a visitor is, and what it can do.</summary>
public sealed class CharInfoTutorialComponent : ScreenLookTutorialComponent
{
    protected override SceneObject? Target => On<HomeCharacterList>("Selected");
}
