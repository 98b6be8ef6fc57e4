namespace Zorpa;

/// <summary>What visitors walk around.</summary>
public sealed class PolyNavObstacle : Component
{
    [Authored] public PolyMapType MapType { get; private set; }

    /// <summary>Clockwise.</summary>
    [Authored] public Outline Outline { get; private set; } = null!;
}
