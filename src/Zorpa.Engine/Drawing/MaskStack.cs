using System.Numerics;
using SkiaSharp;

namespace Zorpa.Engine;

/// <summary>The masks through which the canvas draws at the moment, outermost first.</summary>
internal sealed class MaskStack(Brush brush) : IDisposable
{
    private readonly Stack<Entered> _entered = new();
    private readonly SKPaint _keepInside = new() { BlendMode = SKBlendMode.DstIn };

    private readonly record struct Entered(Mask Mask, int Saved, Image? Image, Bounds Seen);

    /// <summary>The pixels that show through at most; null while nothing is masked.</summary>
    public Bounds? Seen => _entered.TryPeek(out var inner) ? inner.Seen : null;

    /// <summary>From here on things are drawn inside this mask and all around it, or freely for null.</summary>
    public void Switch(Mask? wanted, SKCanvas canvas, in View view)
    {
        while (_entered.TryPeek(out var inner) && wanted?.IsWithin(inner.Mask) != true) Leave(canvas, view);
        var current = _entered.TryPeek(out var top) ? top.Mask : null;
        if (!ReferenceEquals(wanted, current)) Enter(wanted!, current, canvas, view);
    }

    public void Dispose() => _keepInside.Dispose();

    private void Enter(Mask mask, Mask? current, SKCanvas canvas, in View view)
    {
        if (mask.Outer is { } outer && !ReferenceEquals(outer, current)) Enter(outer, current, canvas, view);
        brush.Flush();
        brush.Set(view.Of(mask.Object), Colour.White, default);
        var (shape, image) = (mask.Shape, mask.Image);
        // A picture that can't be read has to fail before anything of the canvas changes.
        if (image is not null) brush.TextureOf(image.Sprite!.For(brush.Screen).Atlas);

        var saved = canvas.Save();
        if (shape is not null)
        {
            brush.Canvas.ClipPath(shape.Path, SKClipOperation.Intersect, antialias: true);
        }
        else if (mask.Rect is { } rect)
        {
            brush.Canvas.ClipRect(rect.ToSkia(), SKClipOperation.Intersect, antialias: image is null);
            if (image is not null) canvas.SaveLayer(rect.ToSkia(), null);
        }
        var seen = canvas.DeviceClipBounds;
        _entered.Push(new Entered(
            mask, saved, image, new Bounds(new Vector2(seen.Left, seen.Top), new Vector2(seen.Right, seen.Bottom))));
    }

    /// <summary>What was drawn through an image is a layer of its own; now the image keeps its inside.</summary>
    private void Leave(SKCanvas canvas, in View view)
    {
        brush.Flush();
        var (mask, saved, image, _) = _entered.Pop();
        if (image is not null)
        {
            canvas.SaveLayer(_keepInside);
            brush.Set(view.Of(mask.Object), Colour.White, default);
            image.Draw(brush);
            brush.Flush();
        }
        canvas.RestoreToCount(saved);
    }
}
