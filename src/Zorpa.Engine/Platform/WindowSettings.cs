using System.Numerics;

namespace Zorpa.Engine;

/// <summary>What a window has to be told.</summary>
public sealed record WindowSettings
{
    public string Title { get; init; } = "Zorpa";

    /// <summary>Size of the inside in the display's own units; without one the window is as large as suits the display.</summary>
    public Vector2? Size { get; init; }

    public WindowDrawing Drawing { get; init; }
}
