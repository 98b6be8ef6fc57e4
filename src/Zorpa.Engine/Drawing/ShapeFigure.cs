using SkiaSharp;

namespace Zorpa.Engine;

/// <summary>A shape with its colours.</summary>
/// <param name="path">Belongs to the shape.</param>
internal sealed class ShapeFigure(SKPath path, SKRect rect, Gradient fill, Colour stroke, float strokeWidth) : Figure
{
    /// <summary>Of a corner of the stroke, in halves of its width. Sharper ones are cut off.</summary>
    public const float LongestPoint = 4;

    private Colour _shaded;
    private SKShader? _shader;

    public override bool OverlapsItself => IsStroked;

    private bool IsStroked => strokeWidth > 0 && stroke.A > 0;

    public override void Paint(SKCanvas canvas, Palette palette)
    {
        var inside = palette.Paint(fill.Colours.Count == 1 ? fill.Colours[0] : Colour.White);
        if (fill.Colours.Count > 1) inside.Shader = Shader(palette.Tint.WithAlpha(1));
        canvas.DrawPath(path, inside);
        if (!IsStroked) return;
        var edge = palette.Paint(stroke);
        edge.Style = SKPaintStyle.Stroke;
        edge.StrokeWidth = strokeWidth;
        edge.StrokeMiter = LongestPoint;
        canvas.DrawPath(path, edge);
    }

    public override void Dispose() => _shader?.Dispose();

    /// <summary>
    /// A shader takes only the alpha of its paint, so the tint goes into its colours. They are worked out once for each row
    /// and not for each pixel.
    /// </summary>
    private SKShader Shader(Colour tint)
    {
        if (_shader is not null && tint == _shaded) return _shader;
        _shaded = tint;
        _shader?.Dispose();
        using var gradient = SKShader.CreateLinearGradient(
            default,
            new SKPoint(0, rect.Height),
            [.. fill.Colours.Select(colour => (colour * tint).ToSkia())],
            colorspace: null,
            SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = gradient };
        using var surface = SKSurface.Create(new SKImageInfo(1, Math.Max(1, (int)MathF.Ceiling(rect.Height))));
        surface.Canvas.DrawPaint(paint);
        using var rows = surface.Snapshot();
        return _shader = rows.ToShader(
            SKShaderTileMode.Clamp, SKShaderTileMode.Clamp, Texture.Smooth, SKMatrix.CreateTranslation(0, rect.Top));
    }
}
