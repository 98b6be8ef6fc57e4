namespace Zorpa;

/// <summary>Lies over the town while visitors talk. A touch takes the short way.</summary>
[Bundleable("Home_InteractionGuide")]
public sealed class HomeInteractionGuide : BaseUI
{
    [Authored] private Button _background = null!;
    [Authored] private SceneObject _hint = null!;

    public void OnClickBg() => CharacterInteractionFsmComponent.CharacterInteractionSkip = true;

    /// <summary>All is said. What comes now takes its time, and the town still waits.</summary>
    public void HideHint() => _hint.IsActive = false;

    protected override void OnInit() => _background.Clicked += OnClickBg;

    protected override void OnShow() => _hint.IsActive = true;
}
