namespace Zorpa;

/// <summary>Closes the map of the stages.</summary>
public sealed class StageProgressCloseTutorialComponent : ScreenClickTutorialComponent
{
    protected override SceneObject? Target => On<HomeStageProgress>("Close");
}
