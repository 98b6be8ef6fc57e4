using System.Numerics;

namespace Zorpa.Engine;

/// <summary>What an element wants from the layout above it. A length of 0 leaves the answer to its content.</summary>
public sealed class LayoutItem : Component
{
    /// <summary>The layout neither moves it nor leaves room for it.</summary>
    [Authored] public bool IsIgnored { get; set; }

    [Authored] public Vector2 Minimum { get; set; }
    [Authored] public Vector2 Preferred { get; set; }

    /// <summary>Its share of the room that is left over, compared with that of the others.</summary>
    [Authored] public Vector2 Flexible { get; set; }
}
