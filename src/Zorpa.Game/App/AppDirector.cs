namespace Zorpa;

/// <summary>Owns the player and leads the game as a whole.</summary>
[Later("the way back to the title, pausing and resuming")]
public sealed class AppDirector : Singleton<AppDirector>
{
    /// <summary>Null until somebody has signed in.</summary>
    public static Player? Player
    {
        get => Host.Current.Service<SignedIn>().Player;
        set => Host.Current.Service<SignedIn>().Player = value;
    }

    /// <summary>Back to the title, which signs in again.</summary>
    public static void GotoLogin() { }

    /// <inheritdoc cref="GotoLogin"/>
    public static void GotoIntro() => GotoLogin();

    private sealed class SignedIn
    {
        public Player? Player { get; set; }
    }
}
