namespace Zorpa.Engine;

/// <summary>Hears of every click in the host, for what all buttons share, such as their sound.</summary>
public sealed class Buttons
{
    /// <summary>Told right before the button's own listeners.</summary>
    public event Action<Button>? Clicked;

    internal void Tell(Button button) => Clicked?.Invoke(button);
}
