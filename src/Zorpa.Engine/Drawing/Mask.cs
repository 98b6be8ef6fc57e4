using System.Numerics;

namespace Zorpa.Engine;

/// <summary>
/// Shows only the part of everything below its object that lies inside its form: that of the shape or image on the same
/// object, which may be switched off so that it is a form and nothing else, or of the object's area.
/// </summary>
public sealed class Mask : Component
{
    /// <summary>What gives it its form: a shape, or else an image, or else the rectangle of its area.</summary>
    internal Shape? Shape => Object.Get<Shape>();
    internal Image? Image => Shape is null && Object.Get<Image>() is { Sprite: not null } image ? image : null;

    /// <summary>The rectangle of the image or area; null where neither is, and nothing is hidden.</summary>
    internal Bounds? Rect => Image?.Extent ?? Object.Area?.Rect;

    internal Surroundings Around { get; set; } = Surroundings.None;

    /// <summary>The next mask further out.</summary>
    internal Mask? Outer => Around.Mask;

    /// <summary>Whether a point of the world lies inside its form. Of an image that is the whole rectangle.</summary>
    internal bool Covers(Vector3 world)
    {
        if (!Transform.TryFlatten(world, out var point)) return false;
        if (Object.Area is null) point *= View.PixelsPerUnit;
        return Shape?.Path.Contains(point.X, -point.Y) ?? Rect?.Contains(point) ?? true;
    }
}
