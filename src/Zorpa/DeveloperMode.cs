namespace Zorpa;

/// <summary>What the game does for those who make it.</summary>
internal enum DeveloperMode
{
    Off,

    /// <summary>The game's own server opens any account and any stage.</summary>
    On,

    /// <summary>And the game begins with the question whose account that is.</summary>
    Login,
}
