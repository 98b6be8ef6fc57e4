namespace Zorpa;

/// <summary>Where a player can go from the result of a won stage.</summary>
public sealed record StageWays
{
    public bool Home { get; init; }

    /// <summary>To the stage that follows.</summary>
    public bool Next { get; init; }

    /// <summary>The key of what the only way says, after which nothing follows. Null for other ways.</summary>
    public string? Complete { get; init; }

    /// <summary>Off a ladder, with what was won so far.</summary>
    public bool Stop { get; init; }

    /// <summary>Up to its next step, for so many coins. Null when there is none.</summary>
    public int? Prize { get; init; }
}
