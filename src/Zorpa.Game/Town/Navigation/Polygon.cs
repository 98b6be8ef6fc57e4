using System.Numerics;

namespace Zorpa;

/// <summary>A piece of ground, or what stands on it, as a map knows it: in world units, clockwise.</summary>
public sealed class Polygon(params Vector2[] points)
{
    private readonly Outline _outline = new(points);

    /// <summary>An outline as it lies in the world.</summary>
    public Polygon(Outline outline, Transform place)
        : this([.. outline.Corners.Select(corner => place.ToWorld(new Vector3(corner, 0)).AsVector2())]) { }

    /// <summary>Which piece of ground it is.</summary>
    public string NavId { get; init; } = "";

    /// <summary>The decoration that stands there.</summary>
    public string DecoId { get; init; } = "";

    /// <summary>The place that is still free for a decoration.</summary>
    public string SpotId { get; init; } = "";

    public IReadOnlyList<Vector2> Points => points;
    public Bounds Bounds => _outline.Bounds;

    public bool Contains(Vector2 point) => Bounds.Contains(point) && _outline.Contains(point);

    /// <summary>Every corner moves straight outwards by so much; inwards when it is negative.</summary>
    public Polygon Inflate(float distance)
    {
        var moved = new Vector2[points.Length];
        for (var i = 0; i < points.Length; i++)
        {
            var (before, after) = Neighbours(i);
            moved[i] = points[i] + Vector2.Normalize(Outwards(before, points[i]) + Outwards(points[i], after)) * distance;
        }
        return new Polygon(moved) { NavId = NavId, DecoId = DecoId, SpotId = SpotId };
    }

    /// <summary>Whether the outline turns inwards there, as in the middle of an L.</summary>
    public bool PointIsConcave(int corner)
    {
        var (before, after) = Neighbours(corner);
        return Cross(points[corner] - before, after - points[corner]) > 0;
    }

    /// <summary>Whether a straight way meets an edge.</summary>
    public bool IsCrossedBy(Vector2 from, Vector2 to)
    {
        if (!Bounds.Overlaps(new Bounds(Vector2.Min(from, to), Vector2.Max(from, to)))) return false;
        var last = points[^1];
        foreach (var point in points)
        {
            if (SegmentsCross(from, to, last, point)) return true;
            last = point;
        }
        return false;
    }

    /// <summary>Of a segment its end counts and its beginning doesn't. Parallel ones never cross.</summary>
    public static bool SegmentsCross(Vector2 a, Vector2 b, Vector2 c, Vector2 d)
    {
        var (way, edge, gap) = (b - a, d - c, a - c);
        var slant = Cross(way, edge);
        // Of the way, and of the edge: which share lies before the meeting.
        var (onWay, onEdge) = (Cross(edge, gap), Cross(way, gap));
        if (slant < 0) (slant, onWay, onEdge) = (-slant, -onWay, -onEdge);
        return onWay > 0 && onWay <= slant && onEdge > 0 && onEdge <= slant;
    }

    private (Vector2 Before, Vector2 After) Neighbours(int corner) =>
        (points[(corner + points.Length - 1) % points.Length], points[(corner + 1) % points.Length]);

    private static Vector2 Outwards(Vector2 from, Vector2 to) => Vector2.Normalize(new Vector2(from.Y - to.Y, to.X - from.X));

    private static float Cross(Vector2 a, Vector2 b) => a.X * b.Y - a.Y * b.X;
}
