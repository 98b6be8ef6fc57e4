namespace Zorpa;

/// <summary>A button that opens a screen by the name of its template, so that it can be tried outside of the game.</summary>
public sealed class ScreenOpener : Component
{
    [Authored] private string _screen = null!;

    protected override void OnCreated() => Object.Need<Button>().Clicked += () =>
    {
        UIManager.GenerateManager();
        UIManager.ShowUIByName(_screen);
    };
}
