namespace Zorpa.Engine;

/// <summary>
/// Where the pivot of a list's content may rest along one axis, seen from the window it scrolls in.
/// Beyond that the content gives way like rubber: less and less, and never further than the window is long.
/// </summary>
internal readonly record struct ScrollRange(float First, float Last, float Window)
{
    private const float Give = 0.55f;

    public float Length => Last - First;

    /// <summary>The share of the content that is seen at once.</summary>
    public float Seen => Length > 0 ? Window / (Window + Length) : 1;

    public float Clamp(float position) => Math.Clamp(position, First, Last);

    /// <summary>Where the content is seen when a finger pulls it to a position.</summary>
    public float Stretch(float pulled)
    {
        var over = pulled - Clamp(pulled);
        return Clamp(pulled) + over * Give * Window / (Window + MathF.Abs(over) * Give);
    }

    /// <summary>Where a finger would have to pull it to be seen at a position.</summary>
    public float Unstretch(float seen)
    {
        var over = seen - Clamp(seen);
        return Clamp(seen) + over * Window / (Give * Math.Max(1, Window - MathF.Abs(over)));
    }
}
