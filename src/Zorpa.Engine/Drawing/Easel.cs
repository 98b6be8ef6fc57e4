using System.Numerics;
using SkiaSharp;

namespace Zorpa.Engine;

/// <summary>The tools that a target keeps from picture to picture.</summary>
internal sealed class Easel : IDisposable
{
    private readonly Textures _textures;
    private readonly Brush _brush;
    private readonly MaskStack _masks;
    private readonly SKPaint _layerPaint = new();
    private SKCanvas _canvas = null!;
    private View _view;

    /// <param name="card">The graphics card; null draws in memory.</param>
    public Easel(GRContext? card)
    {
        _textures = new Textures(card);
        _brush = new Brush(_textures);
        _masks = new MaskStack(_brush);
    }

    public void Begin(SKCanvas canvas, in View view)
    {
        (_canvas, _view) = (canvas, view);
        _textures.Tidy();
        _brush.Begin(canvas, view.All.Size);
    }

    public void Draw(Drawable drawable)
    {
        var tint = drawable.Tint * drawable.Around.Tint;
        if (tint.A <= 0) return;
        var toPixels = drawable.StaysInWorld ? _view.OfWorld : _view.Of(drawable.Object);
        var extent = drawable.Extent;
        if (!View.Shows(_view.All, extent, toPixels)) return;
        _masks.Switch(drawable.Around.Mask, _canvas, _view);
        if (_masks.Seen is { } seen && !View.Shows(seen, extent, toPixels)) return;

        var look = new Look(drawable);
        if (drawable.OverlapsItself && tint.A < 1)
        {
            DrawAsOne(drawable, toPixels, tint, look);
            return;
        }
        _brush.Set(toPixels, tint, look);
        var saved = _canvas.SaveCount;
        try
        {
            drawable.Draw(_brush);
        }
        catch
        {
            _canvas.RestoreToCount(saved);
            throw;
        }
    }

    public void End()
    {
        _masks.Switch(null, _canvas, _view);
        _brush.Flush();
    }

    public void Dispose()
    {
        _masks.Dispose();
        _brush.Dispose();
        _textures.Dispose();
        _layerPaint.Dispose();
    }

    /// <summary>Draws it opaque into a layer, which is then faded as a whole.</summary>
    private void DrawAsOne(Drawable drawable, in Matrix3x2 toPixels, Colour tint, Look look)
    {
        _brush.Set(toPixels, tint.WithAlpha(1), look with { IsAdditive = false });
        _layerPaint.ColorF = Colour.White.WithAlpha(tint.A).ToSkia();
        _layerPaint.BlendMode = look.Blend;
        var saved = _brush.Canvas.SaveLayer(drawable.Extent.ToSkia(), _layerPaint);
        try
        {
            drawable.Draw(_brush);
            _brush.Flush();
        }
        finally
        {
            _canvas.RestoreToCount(saved);
        }
    }
}
