namespace Zorpa.Engine;

/// <summary>What happens to a text that is too large for its area.</summary>
public enum TextOverflow
{
    /// <summary>It runs over the edges.</summary>
    Run,

    /// <summary>Letters and lines that don't fit are left out.</summary>
    Cut,

    /// <summary>It is set smaller, down to the smallest size.</summary>
    Shrink,
}
