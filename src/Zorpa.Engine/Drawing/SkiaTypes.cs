using System.Numerics;
using SkiaSharp;

namespace Zorpa.Engine;

/// <summary>Our types as SkiaSharp's.</summary>
internal static class SkiaTypes
{
    /// <summary>The same rectangle with y pointing down.</summary>
    public static SKRect ToSkia(this Bounds bounds) => new(bounds.Min.X, -bounds.Max.Y, bounds.Max.X, -bounds.Min.Y);

    /// <summary>Of a rectangle of pixels, which are counted from the top.</summary>
    public static SKRect ToPixels(this Bounds pixels) => new(pixels.Min.X, pixels.Min.Y, pixels.Max.X, pixels.Max.Y);

    public static SKMatrix ToSkia(this Matrix3x2 m) => new(m.M11, m.M21, m.M31, m.M12, m.M22, m.M32, 0, 0, 1);

    public static SKColorF ToSkia(this Colour colour) => new(colour.R, colour.G, colour.B, colour.A);

    /// <summary>For many at once; the paint's own type would ask Skia for each.</summary>
    public static SKColor ToBytes(this Colour colour) =>
        new(Byte(colour.R), Byte(colour.G), Byte(colour.B), Byte(colour.A));

    private static byte Byte(float share) => (byte)(Math.Clamp(share, 0, 1) * 255 + 0.5f);
}
