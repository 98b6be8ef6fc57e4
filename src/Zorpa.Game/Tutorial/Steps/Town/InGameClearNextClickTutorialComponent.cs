namespace Zorpa;

/// <summary>The button below the result that leads home.</summary>
public sealed class InGameClearNextClickTutorialComponent : ScreenClickTutorialComponent
{
    protected override SceneObject? Target => On<StageClearPopup>("Home");

    protected override void Press() => UIManager.GetUI<StageClearPopup>()?.OnClickNextTutorial();
}
