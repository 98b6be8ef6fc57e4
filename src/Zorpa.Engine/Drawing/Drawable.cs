using System.Numerics;

namespace Zorpa.Engine;

/// <summary>
/// Something that is seen. The order is: layer, order in layer, z (nearer later), tree.
/// </summary>
public abstract class Drawable : Component
{
    /// <summary>Name of the drawing layer; empty takes the one of the canvas above, else "Default".</summary>
    [Authored] public string DrawingLayer { get; set => field = Checked(value); } = "";

    [Authored] public int Order { get; set; }
    [Authored] public Colour Tint { get; set; } = Colour.White;

    /// <summary>Takes the colours away: for what is locked or missing.</summary>
    [Authored] public bool IsGrey { get; set; }

    /// <summary>How far it is turned to white, from 0 to 1: for flashes and pressed things.</summary>
    [Authored] public float Light { get; set; }

    /// <summary>Adds its light to what lies behind: for glows and sparks.</summary>
    [Authored] public bool IsAdditive { get; set; }

    /// <summary>An upright rectangle of the world that holds it: the whole world for what spreads on its own, like particles.</summary>
    public Bounds Bounds
    {
        get
        {
            var toWorld = View.InWorld(Object) * Matrix3x2.CreateScale(1 / View.PixelsPerUnit);
            Vector2[] corners = [new(0, 0), new(0, 1), new(1, 0), new(1, 1)];
            var inWorld = Array.ConvertAll(corners, corner => Vector2.Transform(Extent.At(corner), toWorld));
            return new Bounds(inWorld.Aggregate(Vector2.Min), inWorld.Aggregate(Vector2.Max));
        }
    }

    /// <summary>
    /// What it may cover, in reference pixels around its object's place, y up. Nothing outside is sure to be seen.
    /// </summary>
    internal abstract Bounds Extent { get; }

    /// <summary>True when nothing behind its extent can be seen, unless it is faded.</summary>
    internal virtual bool IsOpaque => false;

    /// <summary>
    /// True when its extent and what it draws lie around the middle of the world, wherever its object is by now.
    /// </summary>
    internal virtual bool StaysInWorld => false;

    internal Surroundings Around { get; set; } = Surroundings.None;
    internal int Tree { get; set; }
    internal DrawingOrder Place => Around.PlaceOf(this, DrawingLayer, Order, Tree);

    /// <summary>Draws it as it is now. Called once a picture while something of it may be seen.</summary>
    internal abstract void Draw(Brush brush);

    protected override void OnEnabled()
    {
        if (this is ITouchable touchable) Host.Touches.Add(touchable);
    }

    protected override void OnDisabled()
    {
        if (this is ITouchable touchable) Host.Touches.Remove(touchable);
    }

    internal static string Checked(string layer)
    {
        if (layer != "") DrawingLayers.IndexOf(layer);
        return layer;
    }
}
