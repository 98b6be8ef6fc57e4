namespace Zorpa;

/// <summary>The root of the town.</summary>
[Later("the town")]
public class Home : Component
{
    /// <summary>Null outside of the town.</summary>
    public static HomeTownManager? Town => null;

    /// <summary>Everything is known of the player.</summary>
    public void StartHome() { }
}
