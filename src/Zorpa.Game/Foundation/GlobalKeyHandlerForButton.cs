namespace Zorpa;

/// <summary>The back key presses the button on this object, while its <see cref="GlobalKeyHandler"/> has the key.</summary>
public sealed class GlobalKeyHandlerForButton : Component
{
    protected override void OnStarted() => Object.Get<GlobalKeyHandler>()?.AddKeyEscapeDelegate(OnKeyEscape);

    private void OnKeyEscape() => Object.Get<Button>()?.Click();
}
