using SkiaSharp;

namespace Zorpa.Engine;

/// <summary>Shows everything in a layer in the opposite colours, in front of all else.</summary>
public sealed class Reversal : LayerEffect
{
    internal override SKPaint MakePaint(float scale)
    {
        using var opposite = SKColorFilter.CreateColorMatrix([-1, 0, 0, 0, 1, 0, -1, 0, 0, 1, 0, 0, -1, 0, 1, 0, 0, 0, 1, 0]);
        return new SKPaint { ColorFilter = opposite };
    }
}
