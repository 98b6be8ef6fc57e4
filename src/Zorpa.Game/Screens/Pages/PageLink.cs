namespace Zorpa;

/// <summary>A button on a page that leads to another one.</summary>
public sealed class PageLink : Component
{
    [Authored] private Button _button = null!;

    /// <summary>The name of a page, or an address outside the game.</summary>
    [Authored] public string To { get; private set; } = "";

    protected override void OnCreated() => _button.Clicked += () => Object.FindAbove<WebView>()?.Load(To);
}
