using System.Collections.Concurrent;
using System.Globalization;
using System.Numerics;
using System.Reflection;

namespace Zorpa.Engine;

/// <summary>
/// Values that content writes as text. Besides those listed here, every type can be written that has a
/// static Parse(string) which says in a FormatException how to write it.
/// </summary>
internal static class TextValue
{
    private static readonly ConcurrentDictionary<Type, Func<string, object>?> Readers = new()
    {
        [typeof(string)] = text => text,
        [typeof(bool)] = text => text switch
        {
            "true" => true,
            "false" => false,
            _ => throw new FormatException($"\"{text}\" is neither true nor false."),
        },
        [typeof(float)] = text => (float)Number(text),
        [typeof(double)] = text => Number(text),
        [typeof(Vector2)] = text => Numbers(text, "x,y") is [var x, var y] ? new Vector2(x, y) : throw Wrong(text, "x,y"),
        [typeof(Vector3)] = text => Numbers(text, "x,y,z") switch
        {
            [var x, var y] => new Vector3(x, y, 0),
            [var x, var y, var z] => new Vector3(x, y, z),
            _ => throw Wrong(text, "x,y or x,y,z"),
        },
        [typeof(Quaternion)] = text => Turn(text),
        [typeof(Border)] = text => Sides(text),
    };

    /// <summary>Whether the type is written as text at all, and not as the name of an asset or object.</summary>
    public static bool Knows(Type type) => ReaderOf(type) is not null;

    public static T Read<T>(string text) => (T)Read(typeof(T), text);

    /// <summary>Throws a FormatException that says how to write it.</summary>
    public static object Read(Type type, string text) => ReaderOf(type)!(text);

    private static double Number(string text) =>
        double.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out var number) && double.IsFinite(number)
            ? number
            : throw new FormatException($"\"{text}\" is no number.");

    public static float[] Numbers(string text, string form)
    {
        try
        {
            return Array.ConvertAll(text.Split(','), number => (float)Number(number));
        }
        catch (FormatException)
        {
            throw Wrong(text, form);
        }
    }

    /// <summary>Widths along four sides: one number for all, or left,top,right,bottom.</summary>
    public static Border Sides(string text) => Numbers(text, "left,top,right,bottom") switch
    {
        [var all] => new Border(all, all, all, all),
        [var left, var top, var right, var bottom] => new Border(left, top, right, bottom),
        _ => throw Wrong(text, "one number for all sides, or left,top,right,bottom"),
    };

    public static FormatException Wrong(string text, string form) => new($"\"{text}\" doesn't fit; write {form}.");

    /// <summary>Degrees: one number turns in the plane of the screen; of three, z turns first, then x, then y.</summary>
    private static Quaternion Turn(string text)
    {
        var degrees = Numbers(text, "degrees") switch
        {
            [var z] => new Vector3(0, 0, z),
            [var x, var y, var z] => new Vector3(x, y, z),
            _ => throw Wrong(text, "one angle in degrees, or x,y,z"),
        };
        var angles = degrees * (MathF.PI / 180);
        return Quaternion.CreateFromYawPitchRoll(angles.Y, angles.X, angles.Z);
    }

    private static Func<string, object>? ReaderOf(Type type) =>
        Readers.GetOrAdd(Nullable.GetUnderlyingType(type) ?? type, FindReader);

    private static Func<string, object>? FindReader(Type type)
    {
        if (type.IsEnum) return text => Member(type, text);
        if (type.IsPrimitive) return text => Whole(type, text);
        var parse = type.GetMethod("Parse", BindingFlags.Public | BindingFlags.Static, [typeof(string)]);
        if (parse?.ReturnType != type) return null;
        return text => parse.Invoke(null, BindingFlags.DoNotWrapExceptions, null, [text], CultureInfo.InvariantCulture)!;
    }

    private static object Member(Type type, string text)
    {
        var names = Enum.GetNames(type);
        var name = names.FirstOrDefault(name => name == text)
            ?? names.FirstOrDefault(name => name.Equals(text, StringComparison.OrdinalIgnoreCase))
            ?? throw new FormatException($"\"{text}\" is no {type.Name}; {Nearest.Hint(text, names)}");
        return Enum.Parse(type, name);
    }

    private static object Whole(Type type, string text)
    {
        try
        {
            return Convert.ChangeType(long.Parse(text, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture), type);
        }
        catch (Exception error) when (error is FormatException or OverflowException)
        {
            throw new FormatException($"\"{text}\" is no whole number that fits into {type.Name}.");
        }
    }
}
