using System.Numerics;

namespace Zorpa.Engine;

/// <summary>Shows which part of a list is seen. The knob moves within the rectangle right above it.</summary>
public sealed class ScrollBar : Component
{
    /// <summary>A knob that gets shorter than this share of the bar is hard to see.</summary>
    private const float Shortest = 0.08f;

    [Authored] public Area Knob { get; set; } = null!;

    /// <summary>Told by the list in every step.</summary>
    /// <param name="axis">0 across, 1 up.</param>
    /// <param name="position">0 at the lower or left end, 1 at the other.</param>
    /// <param name="seen">Share of the content that is seen at once; nothing is shown when that is all.</param>
    internal void Show(int axis, float position, float seen)
    {
        Object.IsActive = seen < 1;
        // Content pulled beyond its end presses the knob together.
        var over = Math.Max(0, Math.Max(-position, position - 1));
        var length = Math.Clamp(seen - over * (1 - seen), Shortest, 1);
        var start = Math.Clamp(position, 0, 1) * (1 - length);
        Knob.AnchorMin = With(Knob.AnchorMin, axis, start);
        Knob.AnchorMax = With(Knob.AnchorMax, axis, start + length);
    }

    private static Vector2 With(Vector2 point, int axis, float value)
    {
        point[axis] = value;
        return point;
    }
}
