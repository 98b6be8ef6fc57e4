using SkiaSharp;

namespace Zorpa.Engine;

/// <summary>Mixes the paints for what stands on a canvas.</summary>
internal sealed class Palette : IDisposable
{
    private readonly SKPaint _paint = new();
    private readonly SKPaint _fill = new();
    private readonly Dictionary<Look, SKColorFilter> _filters = [];

    /// <summary>The drawable's tint, faded by all groups above it.</summary>
    public Colour Tint { get; set; }

    public Look Look { get; set; }

    /// <summary>
    /// A paint that fills with this colour under <see cref="Tint"/> and <see cref="Look"/>.
    /// There is only one, so set what you need and draw before you ask for the next.
    /// </summary>
    public SKPaint Paint(Colour colour)
    {
        _paint.Reset();
        _paint.IsAntialias = true;
        _paint.ColorF = (colour * Tint).ToSkia();
        _paint.ColorFilter = Filter(Look);
        _paint.BlendMode = Look.Blend;
        return _paint;
    }

    /// <summary>A paint that shows a part of an atlas.</summary>
    public SKPaint Fill(Texture texture, SKColor tint, Look look)
    {
        _fill.Shader = texture.Shader;
        _fill.Color = SKColors.White.WithAlpha(tint.Alpha);
        _fill.BlendMode = look.Blend;
        _fill.ColorFilter = Filter(look);
        if (tint.WithAlpha(255) == SKColors.White) return _fill;
        using var tinted = SKColorFilter.CreateBlendMode(tint.WithAlpha(255), SKBlendMode.Modulate);
        using var both = _fill.ColorFilter is { } filter ? SKColorFilter.CreateCompose(filter, tinted) : null;
        _fill.ColorFilter = both ?? tinted;
        return _fill;
    }

    public SKColorFilter? Filter(Look look)
    {
        if (!look.HasFilter) return null;
        if (!_filters.TryGetValue(look, out var filter)) _filters.Add(look, filter = look.MakeFilter());
        return filter;
    }

    public void Dispose()
    {
        _paint.Dispose();
        _fill.Dispose();
        foreach (var filter in _filters.Values) filter.Dispose();
    }
}
