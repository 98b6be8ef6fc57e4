using System.Numerics;

namespace Zorpa.Engine;

public sealed class TouchBox : TouchShape
{
    [Authored] public Vector2 Offset { get; set; }
    [Authored] public Vector2 Size { get; set; } = Vector2.One;

    private protected override Vector2 LocalCenter => Offset;

    private protected override bool ContainsLocal(Vector2 point) => Bounds.Around(Offset, Size).Contains(point);

    private protected override Vector2 FurthestLocal(Vector2 direction) => Convex.Corner(Bounds.Around(Offset, Size), direction);
}
