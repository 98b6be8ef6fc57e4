namespace Zorpa.Engine;

/// <summary>One of several: tabs, or languages. Of the toggles below it a tap turns one on and the others off.</summary>
public sealed class Choice : Component
{
    /// <summary>Told when another toggle is on.</summary>
    public event Action<Toggle>? Changed;

    /// <summary>The toggle that is on.</summary>
    public Toggle? Picked => Options.Find(option => option.IsOn);

    internal List<Toggle> Options => Object.FindAll<Toggle>(withInactive: true);

    public void Pick(Toggle option)
    {
        if (option.IsOn) return;
        foreach (var other in Options) other.IsOn = other == option;
        Host.Log.Tell(this, Changed, listener => listener(option));
    }
}
