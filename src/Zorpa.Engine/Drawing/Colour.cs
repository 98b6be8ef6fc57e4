/*
 * Holds a tint as four plain floats with straight opacity, read from hex text and combined channel
 * by channel without clamping.
 */
using System.Globalization;

namespace Zorpa.Engine;

/// <summary>Red, green, blue and opacity, each from 0 to 1.</summary>
public readonly record struct Colour(float R, float G, float B, float A = 1)
{
    public static readonly Colour White = new(1, 1, 1);
    public static readonly Colour Black = new(0, 0, 0);
    /// <summary>
    /// White rather than black beneath, so a Lerp from here to White changes only the opacity and
    /// doesn't darken on the way.
    /// </summary>
    public static readonly Colour Clear = new(1, 1, 1, 0);

    /// <summary>Reads "#RRGGBB" or "#RRGGBBAA".</summary>
    public static Colour Parse(string text) => TryParse(text, out var colour)
        ? colour
        : throw new FormatException($"\"{text}\" is no colour; write #RRGGBB or #RRGGBBAA.");

    public static bool TryParse(ReadOnlySpan<char> text, out Colour colour)
    {
        var digits = text.TrimStart('#');
        if (digits.Length is 6 or 8 && uint.TryParse(digits, NumberStyles.HexNumber, CultureInfo.InvariantCulture, out var value))
        {
            // Six digits get full opacity as their lowest byte: FF8000 becomes FF8000FF, read
            // below as 1, 0.502, 0, 1.
            if (digits.Length == 6) value = value << 8 | 0xFF;
            colour = new Colour((value >> 24) / 255f, (value >> 16 & 0xFF) / 255f, (value >> 8 & 0xFF) / 255f, (value & 0xFF) / 255f);
            return true;
        }
        // Default bypasses the constructor's A = 1, so a failed read leaves opacity 0.
        colour = default;
        return false;
    }

    public static Colour Lerp(Colour a, Colour b, float share) => new(
        a.R + (b.R - a.R) * share, a.G + (b.G - a.G) * share, a.B + (b.B - a.B) * share, a.A + (b.A - a.A) * share);

    /// <summary>
    /// White changes nothing, and fades multiply: opacity 0.5 under 0.5 gives 0.25.
    /// </summary>
    public static Colour operator *(Colour a, Colour b) => new(a.R * b.R, a.G * b.G, a.B * b.B, a.A * b.A);

    public Colour WithAlpha(float alpha) => this with { A = alpha };
}
