namespace Zorpa;

/// <summary>What a refill of the board brought. Places are written as x,y.</summary>
public sealed class Refill
{
    public Dictionary<string, string> Colours { get; set; } = [];

    /// <summary>Where a pattern decided, whatever the builder would have made.</summary>
    public HashSet<string> Pattern { get; set; } = [];

    /// <summary>The next ball, which completes the pattern.</summary>
    public string? Ball { get; set; }
}
