using SkiaSharp;

namespace Zorpa.Engine;

/// <summary>A soft light around the edge of everything in a layer, also where something lies in front.</summary>
public sealed class GradientGlow : LayerEffect
{
    /// <summary>A blurred edge has half of its strength where the object ends.</summary>
    private const float AtEdge = 2;

    [Authored] public Colour OutlineColour { get; set; } = Colour.White;
    [Authored] public float OutlineStrength { get; set; } = 1;

    /// <summary>How softly it fades, in reference pixels: about half as far as it can be seen.</summary>
    [Authored] public float OutlineSize { get; set; } = 10;

    internal override SKPaint MakePaint(float scale)
    {
        var blur = OutlineSize * scale;
        var strength = OutlineStrength * AtEdge;
        using var shadow = SKImageFilter.CreateDropShadowOnly(0, 0, blur, blur, OutlineColour.ToBytes());
        using var stronger = SKColorFilter.CreateColorMatrix([1, 0, 0, 0, 0, 0, 1, 0, 0, 0, 0, 0, 1, 0, 0, 0, 0, 0, strength, 0]);
        using var light = SKImageFilter.CreateColorFilter(stronger, shadow);
        using var around = SKImageFilter.CreateBlendMode(SKBlendMode.DstOut, light, null);
        return new SKPaint { ImageFilter = around };
    }
}
