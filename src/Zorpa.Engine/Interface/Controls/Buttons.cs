namespace Zorpa.Engine;

/// <summary>What all buttons of a host share: somebody who hears of every click, and a sound.</summary>
public sealed class Buttons
{
    /// <summary>Told right before the button's own listeners.</summary>
    public event Action<Button>? Clicked;

    /// <summary>Name of the sound event of a click on buttons that don't name their own; empty is silence.</summary>
    public string Sound { get; set; } = "";

    internal void Tell(Button button)
    {
        var sound = button.Sound ?? Sound;
        if (sound != "") button.Host.Sounds.Post(sound);
        button.Host.Log.Tell(button, Clicked, listener => listener(button));
    }
}
