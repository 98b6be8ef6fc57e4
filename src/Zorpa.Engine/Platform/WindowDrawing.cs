namespace Zorpa.Engine;

/// <summary>How pictures get into a window.</summary>
public enum WindowDrawing
{
    /// <summary>Through OpenGL, or from memory where there is none.</summary>
    Best,
    OpenGl,
    Memory,
}
