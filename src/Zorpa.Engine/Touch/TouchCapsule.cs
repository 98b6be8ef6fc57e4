using System.Numerics;

namespace Zorpa.Engine;

/// <summary>A box whose two short sides are half circles.</summary>
public sealed class TouchCapsule : TouchShape
{
    [Authored] public Vector2 Offset { get; set; }
    [Authored] public Vector2 Size { get; set; } = new(1, 2);

    private protected override Bounds Frame => Bounds.Around(Offset, Size);

    private float Radius => MathF.Min(Size.X, Size.Y) / 2;

    /// <summary>From the middle to the middle of one half circle.</summary>
    private Vector2 HalfSpine => Size / 2 - new Vector2(Radius);

    private protected override bool ContainsLocal(Vector2 point)
    {
        var nearest = Vector2.Clamp(point - Offset, -HalfSpine, HalfSpine);
        return Vector2.DistanceSquared(point - Offset, nearest) <= Radius * Radius;
    }

    private protected override Vector2 FurthestLocal(Vector2 direction)
    {
        var end = Vector2.Dot(direction, HalfSpine) < 0 ? -HalfSpine : HalfSpine;
        return Offset + end + Convex.Reach(direction, Radius);
    }
}
