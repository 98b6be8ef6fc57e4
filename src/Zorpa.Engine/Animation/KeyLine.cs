using System.Numerics;

namespace Zorpa.Engine;

/// <summary>
/// Up to four numbers over time, as keys and the way from each to the next.
/// Before the first key and after the last it holds.
/// </summary>
internal sealed class KeyLine
{
    private readonly Key[] _keys;

    /// <param name="keys">At rising times. The ease of a key is the way that leads to it.</param>
    /// <param name="repeats">The end flows into the beginning.</param>
    public KeyLine(IEnumerable<(float Time, Vector4 Value, Ease Ease)> keys, bool repeats = false)
    {
        _keys = [.. keys.Select(key => new Key { Time = key.Time, Value = key.Value, Ease = key.Ease })];
        for (var i = 0; i < _keys.Length; i++) _keys[i].Slope = SlopeAt(i, repeats);
    }

    public float Length => _keys.Length == 0 ? 0 : _keys[^1].Time;

    /// <summary>Splits "0:1 0.2:1.1 0.5:1:outBack" into times, values and the eases that lead there; times must rise.</summary>
    public static List<(float Time, string Value, string? Ease)> ReadKeys(string text)
    {
        var keys = new List<(float Time, string Value, string? Ease)>();
        foreach (var key in text.Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            var parts = key.Split(':');
            if (parts.Length is not (2 or 3))
                throw new FormatException($"\"{key}\" is no key; write time:value or time:value:ease, as in 0:0 0.3:1.1 1:1:out.");
            var time = TextValue.Read<float>(parts[0]);
            if (keys.Count > 0 && time <= keys[^1].Time)
                throw new FormatException($"The key \"{key}\" does not come after the one before it; put the keys in order of time.");
            keys.Add((time, parts[1], parts.ElementAtOrDefault(2)));
        }
        return keys.Count > 0 ? keys : throw new FormatException("There are no keys; write time:value, as in 0:0 0.3:1.1 1:1.");
    }

    public Vector4 At(float time)
    {
        var keys = _keys;
        if (keys.Length == 0) return Vector4.Zero;
        if (time <= keys[0].Time) return keys[0].Value;
        for (var i = 1; i < keys.Length; i++)
            if (time < keys[i].Time) return Between(keys[i - 1], keys[i], time);
        return keys[^1].Value;
    }

    private static Vector4 Between(in Key from, in Key to, float time)
    {
        var duration = to.Time - from.Time;
        var share = (time - from.Time) / duration;
        if (to.Ease != Ease.Smooth) return Vector4.Lerp(from.Value, to.Value, to.Ease.At(share));

        var rest = 1 - share;
        return Vector4.Lerp(from.Value, to.Value, Ease.Smooth.At(share))
            + share * rest * duration * (rest * from.Slope - share * to.Slope);
    }

    /// <summary>
    /// How fast a smooth line runs through a key. At a turning point it stands still for a moment,
    /// so the line never leaves the range that its keys span.
    /// </summary>
    private Vector4 SlopeAt(int i, bool repeats)
    {
        var last = _keys.Length - 1;
        repeats &= last > 0 && _keys[0].Value == _keys[last].Value;
        if (i == 0 || i == last)
            return repeats ? Mean(SlopeBefore(last), SlopeBefore(1)) : Vector4.Zero;
        return Mean(SlopeBefore(i), SlopeBefore(i + 1));
    }

    private Vector4 SlopeBefore(int i) => (_keys[i].Value - _keys[i - 1].Value) / (_keys[i].Time - _keys[i - 1].Time);

    private static Vector4 Mean(Vector4 before, Vector4 after)
    {
        var product = before * after;
        return Vector4.ConditionalSelect(Vector4.GreaterThan(product, Vector4.Zero), 2 * product / (before + after), Vector4.Zero);
    }

    private struct Key
    {
        public float Time;
        public Vector4 Value;
        public Vector4 Slope;
        public Ease Ease;
    }
}
