namespace Zorpa.Engine;

/// <summary>Where particles begin.</summary>
public enum EmissionForm
{
    Point,

    /// <summary>Anywhere in an ellipse. Their direction counts from the way outward.</summary>
    Circle,

    /// <summary>On the edge of an ellipse. Their direction counts from the way outward.</summary>
    Ring,

    /// <summary>Anywhere in a rectangle.</summary>
    Box,

    /// <summary>On the line from the lower left to the upper right corner of the form's rectangle.</summary>
    Line,
}
