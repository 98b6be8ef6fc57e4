namespace Zorpa.Engine;

/// <summary>Shows a sprite: over its area in the interface, at its own size in the world.</summary>
public sealed class Image : Drawable
{
    [Authored] public Sprite? Sprite { get; set; }

    internal override Bounds Extent => Object.Area?.Rect ?? default;

    internal override void Draw(Brush brush) { }
}
