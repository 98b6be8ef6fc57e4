namespace Zorpa;

/// <summary>Screens that open together, or are made together ahead of use and wait closed.</summary>
public enum UISet
{
    Home,
    HomeAhead,
    InGame,
    InGameAhead,
    AutoGame,
    AutoGameAhead,

    /// <summary>Ahead of the town, while the player still waits for something else.</summary>
    PreLoad,

    /// <summary>Ahead of the very first stages.</summary>
    PreLoadIntro,
}
