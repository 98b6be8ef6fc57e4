namespace Zorpa.Engine;

/// <summary>How pictures get into a window.</summary>
public enum WindowDrawing
{
    /// <summary>Through OpenGL, or from memory where there is no graphics card: then that takes a third of the work.</summary>
    Best,
    OpenGl,
    Memory,
}
