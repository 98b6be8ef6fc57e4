using System.Globalization;
using System.Numerics;

namespace Zorpa.Engine;

/// <summary>Corners of a closed form, in reference pixels around its object's place, y up.</summary>
public sealed class Outline(params Vector2[] corners)
{
    public IReadOnlyList<Vector2> Corners => corners;

    public Bounds Bounds { get; } = new(corners.Aggregate(Vector2.Min), corners.Aggregate(Vector2.Max));

    /// <summary>Reads "0,40 -35,-20 35,-20".</summary>
    public static Outline Parse(string text) => text.Split(' ', StringSplitOptions.RemoveEmptyEntries) is { Length: > 2 } corners
        ? new([.. corners.Select(ParseCorner)])
        : throw new FormatException($"\"{text}\" has no three corners; write x,y for each, as in 0,40 -35,-20 35,-20.");

    private static Vector2 ParseCorner(string text)
    {
        var comma = text.IndexOf(',');
        if (comma > 0
            && float.TryParse(text.AsSpan(0, comma), CultureInfo.InvariantCulture, out var x)
            && float.TryParse(text.AsSpan(comma + 1), CultureInfo.InvariantCulture, out var y)) return new Vector2(x, y);
        throw new FormatException($"\"{text}\" is no corner; write x,y for each, as in 0,40 -35,-20 35,-20.");
    }
}
