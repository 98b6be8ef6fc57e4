using System.Numerics;

namespace Zorpa.Engine;

/// <summary>The rectangle of an interface element, for those that show no image there.</summary>
public sealed class TouchArea : TouchShape
{
    private Bounds Rect => Object.Area?.Rect ?? default;

    private protected override Vector2 LocalCenter => Rect.Center;

    private protected override bool ContainsLocal(Vector2 point) => Rect.Contains(point);

    private protected override Vector2 FurthestLocal(Vector2 direction) => Convex.Corner(Rect, direction);
}
