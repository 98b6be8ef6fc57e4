namespace Zorpa;

/// <summary>The root of the town.</summary>
[Later("the town")]
public class Home : Component
{
    /// <summary>Null outside of the town.</summary>
    public static HomeTownManager? Town => null;

    /// <summary>Null outside of the town.</summary>
    public static HomeCharacterManager? Characters => null;

    /// <summary>Off while something takes the whole town's time: it doesn't hear of touches then.</summary>
    public static bool EnableGlobalAction
    {
        get => Host.Current.Service<Gate>().IsOpen;
        set => Host.Current.Service<Gate>().IsOpen = value;
    }

    /// <summary>Everything is known of the player.</summary>
    public void StartHome() { }

    private sealed class Gate
    {
        public bool IsOpen { get; set; } = true;
    }
}
