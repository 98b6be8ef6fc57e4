namespace Zorpa.Engine;

/// <summary>
/// Root of an interface. It hangs on the main camera and turns reference pixels into world units;
/// drawables below it without a layer of their own are drawn in its layer, in tree order.
/// </summary>
public sealed class Canvas : Component
{
    [Authored] public string DrawingLayer { get; set => field = Drawable.Checked(value); } = "UI";
    [Authored] public int Order { get; set; }
}
