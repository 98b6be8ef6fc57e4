namespace Zorpa.Engine;

public enum ShapeForm
{
    /// <summary>With corners as round as the shape says.</summary>
    Rectangle,
    Ellipse,

    /// <summary>The one that its outline tells.</summary>
    Polygon,
}
