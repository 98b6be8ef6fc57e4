namespace Zorpa;

/// <summary>Lies over the town while visitors talk. A touch takes the short way.</summary>
[Bundleable("Home_InteractionGuide")]
public sealed class HomeInteractionGuide : BaseUI
{
    [Authored] private Button _background = null!;

    public void OnClickBg() => CharacterInteractionFsmComponent.CharacterInteractionSkip = true;

    protected override void OnInit() => _background.Clicked += OnClickBg;
}
