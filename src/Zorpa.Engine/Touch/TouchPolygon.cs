using System.Numerics;

namespace Zorpa.Engine;

/// <summary>Any outline that does not cross itself; it may have dents.</summary>
public sealed class TouchPolygon : TouchShape
{
    private Bounds _frame;

    [Authored]
    public Vector2[] Points
    {
        get;
        set
        {
            field = value;
            _frame = value.Length == 0 ? default : new Bounds(value.Aggregate(Vector2.Min), value.Aggregate(Vector2.Max));
        }
    } = [];

    private protected override Bounds Frame => _frame;

    /// <summary>A line from the point to the right leaves the outline an odd number of times when it starts inside.</summary>
    private protected override bool ContainsLocal(Vector2 point)
    {
        var isInside = false;
        for (var i = 0; i < Points.Length; i++)
        {
            var (from, to) = Side(i);
            if (from.Y > point.Y == to.Y > point.Y) continue;
            if (point.X < from.X + (to.X - from.X) * (point.Y - from.Y) / (to.Y - from.Y)) isInside = !isInside;
        }
        return isInside;
    }

    private protected override Vector2 FurthestLocal(Vector2 direction)
    {
        var furthest = default(Vector2);
        var reach = float.NegativeInfinity;
        foreach (var point in Points)
        {
            var distance = Vector2.Dot(point, direction);
            if (distance <= reach) continue;
            (furthest, reach) = (point, distance);
        }
        return furthest;
    }

    private protected override bool Meets(TouchShape other)
    {
        var flat = Transform.Flat;
        for (var i = 0; i < Points.Length; i++)
            if (other.MeetsConvex(SideInWorld(i, flat))) return true;
        return Contains(new Vector3(other.Furthest(Vector2.UnitX), 0));
    }

    /// <summary>Because of its dents it is asked side by side; what crosses no side lies inside as a whole or not at all.</summary>
    internal override bool MeetsConvex<T>(T convex)
    {
        var flat = Transform.Flat;
        for (var i = 0; i < Points.Length; i++)
            if (Convex.Overlap(SideInWorld(i, flat), convex)) return true;
        return Contains(new Vector3(convex.Furthest(Vector2.UnitX), 0));
    }

    private (Vector2 From, Vector2 To) Side(int index) => (Points[index], Points[(index + 1) % Points.Length]);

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
