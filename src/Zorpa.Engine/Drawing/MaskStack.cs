using SkiaSharp;

namespace Zorpa.Engine;

/// <summary>The masks through which the canvas draws at the moment, outermost first.</summary>
internal sealed class MaskStack(Brush brush) : IDisposable
{
    private readonly Stack<Entered> _entered = new();
    private readonly SKPaint _keepInside = new() { BlendMode = SKBlendMode.DstIn };

    private readonly record struct Entered(Mask Mask, int Saved, Image? Image);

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
        var thing = mask.Object;
        var image = thing.Get<Image>() is { Sprite: not null } shown ? shown : null;
        var saved = canvas.Save();
        brush.Set(view.Of(thing), Colour.White, default);
        if (thing.Get<Shape>() is { } shape)
        {
            brush.Canvas.ClipPath(shape.Path, SKClipOperation.Intersect, antialias: true);
        }
        else if ((image?.Extent ?? thing.Area?.Rect) is { } form)
        {
            brush.Canvas.ClipRect(form.ToSkia(), SKClipOperation.Intersect, antialias: image is null);
            if (image is not null) canvas.SaveLayer(form.ToSkia(), null);
        }
        _entered.Push(new Entered(mask, saved, image));
    }

    /// <summary>What was drawn through an image is a layer of its own; now the image keeps its inside.</summary>
    private void Leave(SKCanvas canvas, in View view)
    {
        brush.Flush();
        var (mask, saved, image) = _entered.Pop();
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
