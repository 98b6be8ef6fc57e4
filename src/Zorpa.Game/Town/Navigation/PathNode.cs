using System.Numerics;

namespace Zorpa;

/// <summary>A place beside a corner, around which ways can lead.</summary>
public sealed class PathNode
{
    public Vector2 Position { get; internal set; }

    /// <summary>Where one can go from here in a straight line.</summary>
    public List<PathNode> Links { get; } = [];

    /// <summary>How long the best known way to here is, and over which corner it comes; of the search with that number.</summary>
    internal float GCost { get; set; }

    internal PathNode? Parent { get; set; }
    internal bool IsClosed { get; set; }
    internal int Search { get; set; }
}
