using SkiaSharp;

namespace Zorpa.Engine;

/// <summary>Our types as SkiaSharp's.</summary>
internal static class SkiaTypes
{
    /// <summary>The same rectangle with y pointing down.</summary>
    public static SKRect ToSkia(this Bounds bounds) => new(bounds.Min.X, -bounds.Max.Y, bounds.Max.X, -bounds.Min.Y);

    public static SKColorF ToSkia(this Colour colour) => new(colour.R, colour.G, colour.B, colour.A);
}
