using System.Numerics;
using SkiaSharp;

namespace Zorpa.Engine;

/// <summary>
/// What a drawable draws with. The canvas is set so that its object's place is the origin, one unit is one
/// reference pixel and y points down: the same for the interface and the world, whatever the size on screen.
/// </summary>
internal sealed class Brush(Textures textures) : IDisposable
{
    private readonly SpriteBatch _batch = new();
    private readonly SKPaint _paint = new();
    private readonly Dictionary<Look, SKColorFilter> _filters = [];
    private SKCanvas _canvas = null!;
    private Matrix3x2 _toPixels;
    private Look _look;
    private SKColor _spriteColour;

    /// <summary>For everything that is no sprite. What was drawn before lies below.</summary>
    public SKCanvas Canvas
    {
        get
        {
            Flush();
            _canvas.SetMatrix(Matrix(_toPixels));
            return _canvas;
        }
    }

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
        _paint.Reset();
        _paint.IsAntialias = true;
        _paint.ColorF = (colour * Tint).ToSkia();
        _paint.ColorFilter = Filter(_look);
        _paint.BlendMode = _look.Blend;
        return _paint;
    }

    /// <summary>Size of the whole picture in pixels, for which sprites come in more than one fineness.</summary>
    public Vector2 Screen { get; private set; }

    public Texture TextureOf(Atlas atlas) => textures.Get(atlas, Scale / atlas.Scale);

    /// <summary>Draws a convex piece of an atlas.</summary>
    public void Draw(ReadOnlySpan<Vertex> corners, Texture texture) => Add(corners, texture, [_spriteColour]);

    /// <summary>The same coloured under <see cref="Tint"/>, evenly or with a colour for each corner.</summary>
    public void Draw(ReadOnlySpan<Vertex> corners, Texture texture, ReadOnlySpan<Colour> colours)
    {
        Span<SKColor> bytes = stackalloc SKColor[colours.Length];
        for (var i = 0; i < bytes.Length; i++) bytes[i] = (colours[i] * Tint).ToBytes();
        Add(corners, texture, bytes);
    }

    public void Dispose()
    {
        _batch.Dispose();
        _paint.Dispose();
        foreach (var filter in _filters.Values) filter.Dispose();
    }

    /// <summary>Begins a picture.</summary>
    internal void Begin(SKCanvas canvas, Vector2 screen)
    {
        (_canvas, Screen) = (canvas, screen);
        _batch.Restart();
    }

    /// <summary>Gets ready for the next drawable.</summary>
    internal void Set(in Matrix3x2 toPixels, Colour tint, Look look)
    {
        _toPixels = toPixels;
        _look = look;
        Tint = tint;
        Scale = MathF.Sqrt(MathF.Max(
            toPixels.M11 * toPixels.M11 + toPixels.M12 * toPixels.M12, toPixels.M21 * toPixels.M21 + toPixels.M22 * toPixels.M22));
        _spriteColour = tint.ToBytes();
    }

    internal void Flush() => _batch.Draw(_canvas, Filter(_batch.Look));

    private void Add(ReadOnlySpan<Vertex> corners, Texture texture, ReadOnlySpan<SKColor> colours)
    {
        if (!_batch.Fits(texture, _look)) Flush();
        _batch.Add(texture, _look, corners, _toPixels, colours);
    }

    private SKColorFilter? Filter(Look look)
    {
        if (!look.HasFilter) return null;
        if (!_filters.TryGetValue(look, out var filter)) _filters.Add(look, filter = look.MakeFilter());
        return filter;
    }

    private static SKMatrix Matrix(in Matrix3x2 m) => new(m.M11, m.M21, m.M31, m.M12, m.M22, m.M32, 0, 0, 1);
}
