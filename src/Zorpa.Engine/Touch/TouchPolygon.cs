using System.Numerics;

namespace Zorpa.Engine;

/// <summary>Any outline that does not cross itself; it may have dents.</summary>
public sealed class TouchPolygon : TouchShape
{
    /// <summary>In the object's own space, like the measures of all shapes.</summary>
    [Authored] public Outline Outline { get; set; } = null!;

    private IReadOnlyList<Vector2> Corners => Outline.Corners;

    private protected override Bounds Frame => Outline.Bounds;

    private protected override bool ContainsLocal(Vector2 point) => Outline.Contains(point);

    private protected override Vector2 FurthestLocal(Vector2 direction)
    {
        var furthest = Corners[0];
        for (var i = 1; i < Corners.Count; i++)
            if (Vector2.Dot(Corners[i] - furthest, direction) > 0) furthest = Corners[i];
        return furthest;
    }

    private protected override bool Meets(TouchShape other)
    {
        var flat = Transform.Flat;
        for (var i = 0; i < Corners.Count; i++)
            if (other.MeetsConvex(SideInWorld(i, flat))) return true;
        return Contains(new Vector3(other.Furthest(Vector2.UnitX), 0));
    }

    /// <summary>Because of its dents it is asked side by side; what crosses no side lies inside as a whole or not at all.</summary>
    internal override bool MeetsConvex<T>(T convex)
    {
        var flat = Transform.Flat;
        for (var i = 0; i < Corners.Count; i++)
            if (Convex.Overlap(SideInWorld(i, flat), convex)) return true;
        return Contains(new Vector3(convex.Furthest(Vector2.UnitX), 0));
    }

    private (Vector2 From, Vector2 To) Side(int index) => (Corners[index], Corners[(index + 1) % Corners.Count]);

    private SideLine SideInWorld(int index, Matrix3x2 flat)
    {
        var (from, to) = Side(index);
        return new SideLine(Vector2.Transform(from, flat), Vector2.Transform(to, flat));
    }

    private readonly record struct SideLine(Vector2 From, Vector2 To) : IConvex
    {
        public Vector2 Furthest(Vector2 direction) => Vector2.Dot(To - From, direction) > 0 ? To : From;
    }
}
