namespace Zorpa;

/// <summary>A piece of ground on which visitors walk.</summary>
public sealed class PolyNavMovable : Component
{
    [Authored] public string NavId { get; private set; } = "";

    /// <summary>How many visitors have room there.</summary>
    [Authored] public int CharacterCount { get; private set; }

    /// <summary>How their shadows lie on it.</summary>
    [Authored] public int ShadowOrder { get; private set; }

    [Authored] public PolyMapType MapType { get; private set; }

    /// <summary>Clockwise.</summary>
    [Authored] public Outline Outline { get; private set; } = null!;

    public Polygon ToPolygon() => new(Outline, Transform) { NavId = NavId };
}
