using System.Numerics;

namespace Zorpa.Engine;

/// <summary>The rectangle of an interface element, for those that show no image there.</summary>
public sealed class TouchArea : TouchShape
{
    private protected override Bounds Frame => Object.Area?.Rect ?? default;

    private protected override bool ContainsLocal(Vector2 point) => Frame.Contains(point);

    private protected override Vector2 FurthestLocal(Vector2 direction) => Convex.Corner(Frame, direction);
}
