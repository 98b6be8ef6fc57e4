using SkiaSharp;

namespace Zorpa.Engine;

/// <summary>
/// What a drawable draws with. The canvas is set so that its object's place is the origin, one unit is one
/// reference pixel and y points down: the same for the interface and the world, whatever the size on screen.
/// </summary>
internal sealed class Brush : IDisposable
{
    private readonly SKPaint _paint = new() { IsAntialias = true };

    public SKCanvas Canvas { get; private set; } = null!;

    /// <summary>The drawable's tint, faded by all groups above it.</summary>
    public Colour Tint { get; private set; }

    /// <summary>Target pixels of one reference pixel, for those who prepare something in the right fineness.</summary>
    public float Scale { get; private set; }

    /// <summary>
    /// A paint that fills with this colour under <see cref="Tint"/> and the drawable's effects.
    /// There is only one, so set what you need and draw before you ask for the next.
    /// </summary>
    public SKPaint Paint(Colour colour)
    {
        var tinted = colour * Tint;
        _paint.Reset();
        _paint.IsAntialias = true;
        _paint.ColorF = new SKColorF(tinted.R, tinted.G, tinted.B, tinted.A);
        return _paint;
    }

    public void Dispose() => _paint.Dispose();

    internal void Set(SKCanvas canvas, Colour tint, float scale) => (Canvas, Tint, Scale) = (canvas, tint, scale);
}
