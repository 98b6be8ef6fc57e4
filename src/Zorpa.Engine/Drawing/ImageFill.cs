namespace Zorpa.Engine;

/// <summary>Which way a picture appears while its amount grows from 0 to 1.</summary>
public enum ImageFill
{
    /// <summary>It is always there as a whole.</summary>
    Whole,

    /// <summary>From left to right.</summary>
    Right,
    Left,
    Up,
    Down,
    Clockwise,
    Counterclockwise,
}
