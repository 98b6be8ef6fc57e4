using SkiaSharp;

namespace Zorpa.Engine;

/// <summary>A text drawn into a bitmap, which can be faded, turned and scaled at the price of a sprite.</summary>
internal sealed class TextBitmap : Figure
{
    private readonly SKImage _image;
    private readonly SKRect _area;

    /// <param name="fineness">Pixels of one reference pixel.</param>
    public TextBitmap(TextRows rows, Bounds extent, float fineness, Colour tint)
    {
        (Fineness, Tint) = (fineness, tint);
        var size = new SKSizeI((int)MathF.Ceiling(extent.Width * fineness), (int)MathF.Ceiling(extent.Height * fineness));
        _area = SKRect.Create(extent.Min.X, -extent.Max.Y, size.Width / fineness, size.Height / fineness);
        using var surface = SKSurface.Create(new SKImageInfo(size.Width, size.Height));
        surface.Canvas.Scale(fineness);
        surface.Canvas.Translate(-_area.Left, -_area.Top);
        using var paint = new SKPaint { IsAntialias = true };
        rows.Draw(surface.Canvas, paint, tint);
        _image = surface.Snapshot();
    }

    public float Fineness { get; }
    public Colour Tint { get; }

    public override void Paint(SKCanvas canvas, Palette palette)
    {
        var paint = palette.Paint(Colour.White);
        var toPixels = canvas.TotalMatrix;
        if (toPixels.SkewX == 0 && toPixels.SkewY == 0 && IsFineness(toPixels.ScaleX) && IsFineness(toPixels.ScaleY))
        {
            // Pixel on pixel, it is as sharp as letters drawn straight away.
            var corner = toPixels.MapPoint(_area.Location);
            canvas.ResetMatrix();
            canvas.DrawImage(_image, MathF.Round(corner.X), MathF.Round(corner.Y), SKSamplingOptions.Default, paint);
        }
        else
        {
            canvas.DrawImage(_image, _area, new SKSamplingOptions(SKFilterMode.Linear), paint);
        }
    }

    public override void Dispose() => _image.Dispose();

    private bool IsFineness(float scale) => MathF.Abs(scale - Fineness) < 0.0001f;
}
