/*
 * Turns an object's attribute text into changes to its ObjectPiece. Set looks the name up in a
 * table of functions, and each returns a changed copy, so the piece passed in stays as it was. An
 * unknown name would end in a KeyNotFoundException, so callers ask Has first.
 */
using System.Numerics;

namespace Zorpa.Engine;

/// <summary>What can be written about an object itself.</summary>
internal static class ObjectAttributes
{
    private static readonly Dictionary<string, Func<ObjectPiece, string, ObjectPiece>> Readers = new()
    {
        ["name"] = (piece, text) => piece with { Name = text },
        ["active"] = (piece, text) => piece with { IsActive = TextValue.Read<bool>(text) },
        ["tag"] = (piece, text) => piece with { Tag = text },
        ["layer"] = (piece, text) => piece with { Layer = text },
        ["position"] = (piece, text) => piece with { Position = TextValue.Read<Vector3>(text) },
        ["rotation"] = (piece, text) => piece with { Rotation = TextValue.Read<Quaternion>(text) },
        ["scale"] = (piece, text) => piece with { Scale = Scale(text) },
        ["rect"] = (piece, text) => piece with { Place = AreaPlace.Parse(text, piece.Place) },
    };

    public static IEnumerable<string> Names => Readers.Keys;

    public static bool Has(string name) => Readers.ContainsKey(name);

    public static ObjectPiece Set(ObjectPiece piece, string name, string text)
    {
        var changed = Readers[name](piece, text);
        // Checked after each attribute, so rect and position clash in either order. A position of
        // 0,0,0 equals the default and passes.
        return changed.Place is null || changed.Position == default
            ? changed
            : throw new FormatException($"{changed.Name} has a rect, which says where it lies; leave the position out.");
    }

    /// <summary>
    /// "2" gives (2, 2, 2) and "2,3" gives (2, 3, 1), which leaves the depth alone; four numbers
    /// are refused.
    /// </summary>
    private static Vector3 Scale(string text) => TextValue.Numbers(text, "a number") switch
    {
        [var all] => new Vector3(all),
        [var x, var y] => new Vector3(x, y, 1),
        [var x, var y, var z] => new Vector3(x, y, z),
        _ => throw TextValue.Wrong(text, "one number, or x,y"),
    };
}
