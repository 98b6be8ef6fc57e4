namespace Zorpa;

/// <summary>Owns the player and leads the game as a whole.</summary>
[Later("the way back to the title, pausing and resuming")]
public sealed class AppDirector : Singleton<AppDirector>
{
    /// <summary>Back to the title, which signs in again.</summary>
    public static void GotoLogin() { }
}
