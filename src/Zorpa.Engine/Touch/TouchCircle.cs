/*
 * Supplies the base class's tests with a circle, which an unevenly stretched object turns into an
 * ellipse in the world.
 */
using System.Numerics;

namespace Zorpa.Engine;

public sealed class TouchCircle : TouchShape
{
    [Authored] public Vector2 Offset { get; set; }
    [Authored] public float Radius { get; set; } = 0.5f;

    private protected override Bounds Frame => Bounds.Around(Offset, new Vector2(Radius * 2));

    /// <summary>
    /// Comparing squares spares a root; a point exactly on the rim counts as inside.
    /// </summary>
    private protected override bool ContainsLocal(Vector2 point) => Vector2.DistanceSquared(point, Offset) <= Radius * Radius;

    private protected override Vector2 FurthestLocal(Vector2 direction) => Offset + Convex.Reach(direction, Radius);
}
