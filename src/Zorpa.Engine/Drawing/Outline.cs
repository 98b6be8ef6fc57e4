using System.Numerics;

namespace Zorpa.Engine;

/// <summary>Corners of a closed form, in reference pixels around its object's place, y up.</summary>
public sealed class Outline(params Vector2[] corners)
{
    public IReadOnlyList<Vector2> Corners => corners;

    public Bounds Bounds { get; } = new(corners.Aggregate(Vector2.Min), corners.Aggregate(Vector2.Max));

    /// <summary>A line from the point to the right leaves the form an odd number of times when it starts inside.</summary>
    public bool Contains(Vector2 point)
    {
        var isInside = false;
        for (var i = 0; i < corners.Length; i++)
        {
            var (from, to) = (corners[i], corners[(i + 1) % corners.Length]);
            if (from.Y > point.Y == to.Y > point.Y) continue;
            if (point.X < from.X + (to.X - from.X) * (point.Y - from.Y) / (to.Y - from.Y)) isInside = !isInside;
        }
        return isInside;
    }

    /// <summary>Reads "0,40 -35,-20 35,-20".</summary>
    public static Outline Parse(string text) => text.Split(' ', StringSplitOptions.RemoveEmptyEntries) is { Length: > 2 } corners
        ? new([.. corners.Select(TextValue.Read<Vector2>)])
        : throw new FormatException($"\"{text}\" has no three corners; write x,y for each, as in 0,40 -35,-20 35,-20.");
}
