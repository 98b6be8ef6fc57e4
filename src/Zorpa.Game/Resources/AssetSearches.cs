namespace Zorpa;

/// <summary>What earlier searches for assets found out, so that each asset is searched for once.</summary>
internal sealed class AssetSearches
{
    /// <summary>Assets that came with the program. They are taken from there until it ends.</summary>
    public HashSet<string> BuiltIn { get; } = new(StringComparer.OrdinalIgnoreCase);

    /// <summary>Assets that a bundle doesn't have.</summary>
    public HashSet<string> NotInBundle { get; } = new(StringComparer.OrdinalIgnoreCase);

    /// <summary>Assets that are nowhere.</summary>
    public HashSet<string> Nowhere { get; } = new(StringComparer.OrdinalIgnoreCase);
}
