namespace Zorpa.Backend;

/// <summary>Who answers on a path. Unless it says otherwise, only a player who has logged in is heard.</summary>
internal sealed record Route(string Path, Func<Player, Ask, Message> Answer)
{
    /// <summary>Tells who asks, where that isn't whoever has logged in. Null for nobody.</summary>
    public Func<Ask, string?>? Proves { get; init; }

    /// <summary>Who asks has logged in with it.</summary>
    public bool IsLogin { get; init; }

    /// <summary>Asked before there is a login. The player is one who has just begun, and nothing is kept.</summary>
    public bool IsForAll { get; init; }

    /// <summary>The game reads refusals here as messages of their own, and not as errors.</summary>
    public bool HasTypedRefusals { get; init; }
}
