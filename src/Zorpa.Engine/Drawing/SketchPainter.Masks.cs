using SkiaSharp;

namespace Zorpa.Engine;

// The masks through which the canvas is painted at the moment.
internal sealed partial class SketchPainter
{
    /// <summary>Outermost first.</summary>
    private readonly Stack<(int Stencil, int Saved)> _entered = new();

    private readonly SKPaint _keepInside = new() { BlendMode = SKBlendMode.DstIn };

    private int Current => _entered.TryPeek(out var inner) ? inner.Stencil : Sketch.NoStencil;

    /// <summary>From here on things are painted inside this mask and all around it, or freely without any.</summary>
    private void Switch(int stencil)
    {
        while (!IsWithin(stencil, Current)) Leave();
        if (stencil != Current) Enter(stencil);
    }

    private bool IsWithin(int stencil, int other)
    {
        for (; stencil != other; stencil = _sketch.Stencils[stencil].Outer)
            if (stencil == Sketch.NoStencil) return false;
        return true;
    }

    private void Enter(int index)
    {
        var stencil = _sketch.Stencils[index];
        if (stencil.Outer != Current) Enter(stencil.Outer);
        Flush();
        _entered.Push((index, _canvas.Save()));
        _canvas.SetMatrix(stencil.ToPixels.ToSkia());
        if (stencil.Path is { } path) _canvas.ClipPath(path, SKClipOperation.Intersect, antialias: true);
        else if (stencil.Rect is { } rect)
        {
            _canvas.ClipRect(rect.ToSkia(), SKClipOperation.Intersect, antialias: stencil.Cutouts is null);
            if (stencil.Cutouts is not null) _canvas.SaveLayer(rect.ToSkia(), null);
        }
    }

    /// <summary>What was painted through an image is a layer of its own; now the image keeps its inside.</summary>
    private void Leave()
    {
        Flush();
        var (index, saved) = _entered.Pop();
        var stencil = _sketch.Stencils[index];
        if (stencil.Cutouts is { } cutouts)
        {
            _canvas.SaveLayer(_keepInside);
            Paint(cutouts, default, [_sketch.View.All]);
            Flush();
        }
        _canvas.RestoreToCount(saved);
    }
}
