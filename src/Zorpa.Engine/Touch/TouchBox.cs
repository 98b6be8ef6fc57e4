/*
 * Supplies the base class's point and overlap tests with a plain rectangle.
 */
using System.Numerics;

namespace Zorpa.Engine;

public sealed class TouchBox : TouchShape
{
    [Authored] public Vector2 Offset { get; set; }
    [Authored] public Vector2 Size { get; set; } = Vector2.One;

    /// <summary>
    /// Size is the full extent, so 1 reaches 0.5 to either side of Offset.
    /// </summary>
    private protected override Bounds Frame => Bounds.Around(Offset, Size);

    private protected override bool ContainsLocal(Vector2 point) => Frame.Contains(point);

    private protected override Vector2 FurthestLocal(Vector2 direction) => Convex.Corner(Frame, direction);
}
