using System.Numerics;
using SkiaSharp;

namespace Zorpa.Engine;

/// <summary>A plain form: over its area in the interface, around its object in the world.</summary>
public sealed class Shape : Drawable, ITouchable
{
    private (ShapeForm, Bounds, float, Outline?) _drawnForm;
    private (SKPath, Gradient, Colour, float) _drawn;
    private SKPath? _path;
    private ShapeFigure? _figure;

    [Authored] public ShapeForm Form { get; set; }

    /// <summary>In reference pixels, for those without an area.</summary>
    [Authored] public Vector2 Size { get; set; } = new(100);

    /// <summary>Radius of the corners of a rectangle.</summary>
    [Authored] public float Roundness { get; set; }

    /// <summary>The corners of a polygon.</summary>
    [Authored] public Outline? Outline { get; set; }

    [Authored] public Gradient Fill { get; set; } = Colour.White;
    [Authored] public Colour Stroke { get; set; } = Colour.Clear;

    /// <summary>Width of the stroke, which runs along the edge, half of it inside.</summary>
    [Authored] public float StrokeWidth { get; set; }

    /// <summary>False: touches go through it.</summary>
    [Authored] public bool IsTouchable { get; set; } = true;

    internal override Bounds Extent => IsStroked ? Rect.Wider(new Vector2(Reach * StrokeWidth / 2)) : Rect;

    internal override bool IsOpaque => Form == ShapeForm.Rectangle && Roundness == 0 && Fill.IsOpaque && !IsStroked;

    /// <summary>The edge, in reference pixels, y down.</summary>
    internal SKPath Path
    {
        get
        {
            var form = (Form, Rect, Roundness, Outline);
            if (_path is not null && form == _drawnForm) return _path;
            _drawnForm = form;
            _path?.Dispose();
            return _path = MakePath();
        }
    }

    private bool IsStroked => StrokeWidth > 0 && Stroke.A > 0;

    /// <summary>How far the stroke may stand out, in halves of its width: at sharp corners it runs into a point.</summary>
    private float Reach => Form == ShapeForm.Polygon ? ShapeFigure.LongestPoint : 1;

    private Bounds Rect => Form == ShapeForm.Polygon && Outline is not null
        ? Outline.Bounds
        : Object.Area?.Rect ?? Bounds.Around(Vector2.Zero, Size);

    internal override void Draw(Brush brush)
    {
        var drawn = (Path, Fill, Stroke, StrokeWidth);
        if (_figure is null || drawn != _drawn)
        {
            _drawn = drawn;
            _figure?.Dispose();
            _figure = new ShapeFigure(Path, Rect.ToSkia(), Fill, Stroke, StrokeWidth);
        }
        brush.Draw(_figure);
    }

    protected override void OnDestroyed()
    {
        _path?.Dispose();
        _figure?.Dispose();
    }

    private SKPath MakePath()
    {
        using var path = new SKPathBuilder();
        var rect = Rect.ToSkia();
        switch (Form)
        {
            case ShapeForm.Ellipse:
                path.AddOval(rect);
                break;
            case ShapeForm.Rectangle:
                path.AddRoundRect(rect, Roundness, Roundness);
                break;
            case ShapeForm.Polygon:
                path.AddPoly([.. (Outline?.Corners ?? []).Select(corner => new SKPoint(corner.X, -corner.Y))]);
                break;
        }
        return path.Detach();
    }
}
