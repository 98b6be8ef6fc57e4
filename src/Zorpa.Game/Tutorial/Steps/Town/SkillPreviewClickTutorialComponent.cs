namespace Zorpa;

/// <summary>Shows what a visitor can do. The player watches for as long as it is fun, without being led.</summary>
public sealed class SkillPreviewClickTutorialComponent : ScreenClickTutorialComponent
{
    protected override SceneObject? Target => On<HomeCharacterList>("Preview");
}
