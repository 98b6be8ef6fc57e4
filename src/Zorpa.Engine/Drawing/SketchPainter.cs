using System.Numerics;
using SkiaSharp;

namespace Zorpa.Engine;

/// <summary>Paints a sketch on a canvas, part by part.</summary>
/// <param name="hasCard">False when the processor does it all.</param>
internal sealed partial class SketchPainter(bool hasCard) : IDisposable
{
    /// <summary>Opposite sides that differ by less, in pixels, look the same.</summary>
    private const float Even = 0.01f;

    private readonly SpriteBatch _batch = new();
    private readonly Palette _palette = new();
    private readonly SKPaint _layerPaint = new();
    private SKCanvas _canvas = null!;
    private Sketch _sketch = null!;

    /// <summary>Begins a picture.</summary>
    public void Begin(SKCanvas canvas, Sketch sketch)
    {
        (_canvas, _sketch) = (canvas, sketch);
        _batch.Restart();
        _entered.Clear();
    }

    /// <summary>Paints whatever is seen in some parts of the picture. The canvas has to cut off what lies outside of them.</summary>
    public void Paint(ReadOnlySpan<Bounds> parts)
    {
        _canvas.Clear(_sketch.Background.ToSkia());
        foreach (ref readonly var stroke in _sketch.Strokes) Paint(stroke, parts);
        Switch(Sketch.NoStencil);
        Flush();
    }

    /// <summary>Paints some strokes, as far as they are seen in one part of the picture, over those behind them.</summary>
    public void Paint(ReadOnlySpan<int> strokes, Bounds part, bool isFirst)
    {
        if (isFirst) _canvas.Clear(_sketch.Background.ToSkia());
        foreach (var index in strokes) Paint(_sketch.Strokes[index], [part]);
        Switch(Sketch.NoStencil);
        Flush();
    }

    /// <summary>Lays the objects of one layer once more over the whole picture.</summary>
    public void Paint(LayerEffect effect)
    {
        using var paint = effect.MakePaint(_sketch.View.PixelsPerReference);
        var saved = _canvas.Save();
        _canvas.ResetMatrix();
        _canvas.SaveLayer(paint);
        foreach (ref readonly var stroke in _sketch.Strokes)
            if (stroke.Source.Object.Layer == effect.TargetLayer) Paint(stroke, [_sketch.View.All]);
        Switch(Sketch.NoStencil);
        Flush();
        _canvas.RestoreToCount(saved);
    }

    public void Dispose()
    {
        _batch.Dispose();
        _palette.Dispose();
        _layerPaint.Dispose();
        _keepInside.Dispose();
    }

    private void Paint(in Stroke stroke, ReadOnlySpan<Bounds> parts)
    {
        if (!Touches(stroke.Seen, parts)) return;
        Switch(stroke.Stencil);
        if (stroke.Figure is null) Paint(stroke.Cutouts, stroke.Look, parts);
        else if (stroke.Figure.OverlapsItself && stroke.Tint.A < 1) PaintAsOne(stroke);
        else Paint(stroke.Figure, stroke.ToPixels, stroke.Tint, stroke.Look);
    }

    private void Paint(Range cutouts, Look look, ReadOnlySpan<Bounds> parts)
    {
        foreach (ref readonly var cutout in _sketch.Cutouts[cutouts])
        {
            if (!Touches(_sketch.Around(cutout), parts) || !hasCard && TryFill(cutout, look)) continue;
            if (!_batch.Fits(cutout.Texture, look)) Flush();
            _batch.Add(cutout.Texture, look, _sketch.CornersOf(cutout));
        }
    }

    /// <summary>
    /// Where the processor does it all, a whole picture is painted many times as fast without triangles: the canvas is laid so
    /// that the atlas lies right, and then it is a rectangle.
    /// </summary>
    private bool TryFill(in Cutout cutout, Look look)
    {
        if (_sketch.CornersOf(cutout) is not [var first, var second, var third, var fourth]) return false;
        if (first.Colour != second.Colour || first.Colour != third.Colour || first.Colour != fourth.Colour) return false;
        var (from, to) = (first.Texel, third.Texel);
        if (second.Texel != new Vector2(to.X, from.Y) || fourth.Texel != new Vector2(from.X, to.Y)) return false;
        // The pieces of a ribbon may be wider at one end.
        if (Vector2.DistanceSquared(third.Place - second.Place, fourth.Place - first.Place) > Even * Even) return false;

        Flush();
        var across = (second.Place - first.Place) / (to.X - from.X);
        var down = (fourth.Place - first.Place) / (to.Y - from.Y);
        var corner = first.Place - across * from.X - down * from.Y;
        // Recorded alone, each tile would have to replay the places of all cutouts.
        _canvas.Save();
        _canvas.SetMatrix(new Matrix3x2(across.X, across.Y, down.X, down.Y, corner.X, corner.Y).ToSkia());
        if (across.Y == 0 && down.X == 0)
        {
            from += new Vector2(Aside(first.Place.X) / across.X, Aside(first.Place.Y) / down.Y);
            to += new Vector2(Aside(third.Place.X) / across.X, Aside(third.Place.Y) / down.Y);
        }
        _canvas.DrawRect(new SKRect(from.X, from.Y, to.X, to.Y), _palette.Fill(cutout.Texture, first.Colour, look));
        _canvas.Restore();
        return true;
    }

    /// <summary>
    /// Moves an edge off the middle of a pixel. Two pieces of a stretched sprite meet at one edge, but each rounds it its own
    /// way, and in the middle of a pixel neither of them might fill that.
    /// </summary>
    private static float Aside(float edge)
    {
        const float hair = 0.01f;
        return MathF.Abs(edge - MathF.Floor(edge) - 0.5f) < hair ? 2 * hair : 0;
    }

    private void Paint(Figure figure, in Matrix3x2 toPixels, Colour tint, Look look)
    {
        Flush();
        _canvas.SetMatrix(toPixels.ToSkia());
        (_palette.Tint, _palette.Look) = (tint, look);
        figure.Paint(_canvas, _palette);
    }

    /// <summary>Paints it opaque into a layer, which is then faded as a whole.</summary>
    private void PaintAsOne(in Stroke stroke)
    {
        Flush();
        _layerPaint.ColorF = Colour.White.WithAlpha(stroke.Tint.A).ToSkia();
        _layerPaint.BlendMode = stroke.Look.Blend;
        _canvas.ResetMatrix();
        _canvas.SaveLayer(stroke.Seen.ToPixels(), _layerPaint);
        Paint(stroke.Figure!, stroke.ToPixels, stroke.Tint.WithAlpha(1), stroke.Look with { IsAdditive = false });
        _canvas.Restore();
    }

    private static bool Touches(Bounds pixels, ReadOnlySpan<Bounds> parts)
    {
        foreach (ref readonly var part in parts)
            if (pixels.Overlaps(part)) return true;
        return false;
    }

    private void Flush() => _batch.Draw(_canvas, _palette.Filter(_batch.Look));
}
