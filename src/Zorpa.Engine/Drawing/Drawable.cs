namespace Zorpa.Engine;

/// <summary>
/// Something that is seen. The order is: layer, order in layer, z (nearer later), tree.
/// </summary>
public abstract class Drawable : Component
{
    /// <summary>Name of the drawing layer; empty takes the one of the canvas or group above.</summary>
    [Authored] public string DrawingLayer { get; set; } = "";

    [Authored] public int Order { get; set; }
    [Authored] public Colour Tint { get; set; } = Colour.White;

    /// <summary>
    /// What it may cover, in reference pixels around its object's place, y up. Nothing outside is sure to be seen.
    /// </summary>
    internal abstract Bounds Extent { get; }

    /// <summary>Draws it as it is now. Called once a picture while something of it may be seen.</summary>
    internal abstract void Draw(Brush brush);
}
