using System.Numerics;
using SkiaSharp;

namespace Zorpa.Engine;

/// <summary>
/// What a target keeps from picture to picture: its tools, and a sketch of what it shows. Each picture is sketched as a
/// whole, which costs little, and painted only where it differs from the last one.
/// </summary>
internal sealed class Easel : IDisposable
{
    /// <summary>How far the soft edge of a figure reaches, or words that are moved to whole pixels.</summary>
    private static readonly Vector2 Margin = new(2);

    private readonly Textures _textures;
    private readonly Brush _brush;
    private readonly SketchPainter _painter;
    private readonly bool _hasCard;

    /// <summary>By the tiles that they belong to.</summary>
    private readonly Dictionary<Bounds, Backdrop> _backdrops = [];

    private Sketch _sketch = new();
    private Sketch _last = new();
    private bool _isLastThere;

    /// <param name="card">The graphics card; null draws in memory.</param>
    public Easel(GRContext? card)
    {
        _textures = new Textures(card);
        _brush = new Brush(_textures);
        _hasCard = card is not null;
        Changes = new Changes(_hasCard ? Vector2.One : PixelCanvas.Tile);
        _painter = new SketchPainter(_hasCard);
    }

    /// <summary>Where the picture is out of date, in pixels from the upper left corner.</summary>
    public Changes Changes { get; }

    /// <summary>The last picture is lost, so the next one will be painted as a whole.</summary>
    public void Forget()
    {
        _isLastThere = false;
        _backdrops.Clear();
    }

    /// <summary>Begins the sketch of a picture.</summary>
    public void Begin(in View view, Colour background, List<LayerEffect> effects)
    {
        (_sketch, _last) = (_last, _sketch);
        _textures.Tidy();
        _sketch.Begin(view, background, effects, _last);
        _brush.Begin(_sketch);
    }

    /// <summary>Adds what a drawable shows now to the sketch.</summary>
    public void Draw(Drawable drawable)
    {
        var tint = drawable.Tint * drawable.Around.Tint;
        if (tint.A <= 0) return;
        var view = _sketch.View;
        var toPixels = drawable.StaysInWorld ? view.OfWorld : view.Of(drawable.Object);
        var extent = drawable.Extent;
        if (!View.Shows(view.All, extent, toPixels)) return;
        var stencil = StencilOf(drawable.Around.Mask);
        var seen = _sketch.SeenThrough(stencil);
        if (!View.Shows(seen, extent, toPixels)) return;

        var first = _sketch.Cutouts.Length;
        _brush.Set(toPixels, tint);
        drawable.Draw(_brush);
        var cutouts = first.._sketch.Cutouts.Length;
        var around = _brush.Figure is null ? _sketch.Around(cutouts) : View.Around(extent, toPixels).Wider(Margin);
        var look = new Look(drawable);
        _sketch.Add(new Stroke(drawable, stencil, look, tint, toPixels, _brush.Figure, cutouts, around.Within(seen)));
    }

    /// <summary>The sketch is complete: now <see cref="Changes"/> tells what has to be painted.</summary>
    public void Compare()
    {
        Changes.Begin(_sketch.View.All);
        if (_isLastThere) _sketch.FindChanges(_last, Changes);
        else Changes.AddAll();
        Changes.Join();
        // Should painting fail, nobody knows what is there.
        _isLastThere = Changes.Parts.IsEmpty;
    }

    /// <summary>Paints the picture anew where it is out of date. Without a card, the canvas has to leave all else as it is.</summary>
    public void Paint(SKCanvas canvas)
    {
        _painter.Begin(canvas, _sketch);
        if (_hasCard)
            foreach (var part in Changes.Parts) PaintPart(canvas, part);
        else _painter.Paint(Changes.Parts);
        foreach (var effect in _sketch.Effects) _painter.Paint(effect);
        _isLastThere = true;
    }

    /// <summary>The same in memory, where the last picture is still there.</summary>
    /// <param name="pixels">Where the upper left one lies.</param>
    /// <param name="stride">Bytes from one row to the next.</param>
    public void Paint(SKImageInfo info, nint pixels, int stride)
    {
        if (_sketch.Effects.Count > 0 || !PixelCanvas.IsLittle(Changes))
        {
            PixelCanvas.Paint(info, pixels, stride, Paint, Changes);
            return;
        }
        foreach (var tile in Changes.Tiles)
        {
            if (!_backdrops.TryGetValue(tile, out var backdrop)) _backdrops.Add(tile, backdrop = new Backdrop(tile));
            backdrop.Paint(_sketch, _painter, info, pixels, stride);
        }
        _isLastThere = true;
    }

    public void Dispose()
    {
        _painter.Dispose();
        _textures.Dispose();
    }

    private void PaintPart(SKCanvas canvas, Bounds part)
    {
        var saved = canvas.Save();
        try
        {
            canvas.ResetMatrix();
            canvas.ClipRect(part.ToPixels());
            _painter.Paint([part]);
        }
        finally
        {
            canvas.RestoreToCount(saved);
        }
    }

    private int StencilOf(Mask? mask)
    {
        if (mask is null) return Sketch.NoStencil;
        if (_sketch.Find(mask) is >= 0 and var known) return known;
        var outer = StencilOf(mask.Outer);
        var toPixels = _sketch.View.Of(mask.Object);
        var (shape, image, rect) = (mask.Shape, mask.Image, mask.Rect);
        var first = _sketch.Cutouts.Length;
        _brush.Set(toPixels, Colour.White);
        image?.Draw(_brush);

        var seen = _sketch.SeenThrough(outer);
        if ((shape?.Extent ?? rect) is { } extent) seen = View.Around(extent, toPixels).InTiles(Vector2.One).Within(seen);
        Range? cutouts = image is null ? null : first.._sketch.Cutouts.Length;
        return _sketch.Add(new Stencil(mask, outer, toPixels, shape?.Path, rect, cutouts, seen));
    }
}
