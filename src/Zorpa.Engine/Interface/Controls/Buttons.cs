namespace Zorpa.Engine;

/// <summary>What all buttons of a host share: somebody who hears of every click, and a sound.</summary>
public sealed class Buttons
{
    internal Buttons(Sounds sounds) => Play = name => sounds.Post(name);

    /// <summary>Told right before the button's own listeners.</summary>
    public event Action<Button>? Clicked;

    /// <summary>Name of the sound event of a click on buttons that don't name their own; empty is silence.</summary>
    public string Sound { get; set; } = "";

    /// <summary>
    /// Lets the sound of a click be heard, right after the button's own listeners: who has rules for sounds, or wants to
    /// know whether a listener played one, puts something else here.
    /// </summary>
    public Action<string> Play { get; set; }

    internal void Click(Button button, Action? listeners)
    {
        var log = button.Host.Log;
        log.Tell(button, Clicked, listener => listener(button));
        log.Tell(button, listeners);
        var sound = button.Sound ?? Sound;
        if (sound != "") Play(sound);
    }
}
