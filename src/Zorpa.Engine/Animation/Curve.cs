using System.Globalization;

namespace Zorpa.Engine;

/// <summary>A value over time, as straight lines between keys. Before the first and after the last it holds.</summary>
public sealed class Curve
{
    private readonly (float Time, float Value)[] _keys;

    public Curve(params (float Time, float Value)[] keys) => _keys = keys;

    public float Length => _keys.Length == 0 ? 0 : _keys[^1].Time;

    /// <summary>Reads "0:0 0.3:1.1 1:1", times rising.</summary>
    public static Curve Parse(string text) => new([.. text.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(ParseKey)]);

    public float At(float time)
    {
        if (_keys.Length == 0) return 0;
        if (time <= _keys[0].Time) return _keys[0].Value;
        for (var i = 1; i < _keys.Length; i++)
        {
            var (end, to) = _keys[i];
            if (time >= end) continue;
            var (start, from) = _keys[i - 1];
            return from + (to - from) * (time - start) / (end - start);
        }
        return _keys[^1].Value;
    }

    private static (float, float) ParseKey(string text)
    {
        var colon = text.IndexOf(':');
        if (colon > 0
            && float.TryParse(text.AsSpan(0, colon), CultureInfo.InvariantCulture, out var time)
            && float.TryParse(text.AsSpan(colon + 1), CultureInfo.InvariantCulture, out var value)) return (time, value);
        throw new FormatException($"\"{text}\" is no key of a curve; write time:value, as in 0:0 0.3:1.1 1:1.");
    }
}
