using System.Numerics;

namespace Zorpa.Engine;

/// <summary>A number over time. Before the first key and after the last it holds.</summary>
public sealed class Curve
{
    private readonly KeyLine _keys;

    /// <summary>Straight lines between keys at rising times.</summary>
    public Curve(params (float Time, float Value)[] keys)
        : this(new KeyLine(keys.Select(key => (key.Time, new Vector4(key.Value), Ease.Linear)))) { }

    private Curve(KeyLine keys) => _keys = keys;

    public float Length => _keys.Length;

    /// <summary>Reads "0:0 0.3:1.1 1:1". Lines are straight unless a key names the ease that leads to it: "1:1:outBack".</summary>
    public static Curve Parse(string text) => new(new KeyLine(KeyLine.ReadKeys(text).Select(key => (
        key.Time, new Vector4(TextValue.Read<float>(key.Value)), key.Ease is null ? Ease.Linear : Easing.Parse(key.Ease)))));

    public float At(float time) => _keys.At(time).X;
}
