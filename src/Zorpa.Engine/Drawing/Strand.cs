using System.Numerics;

namespace Zorpa.Engine;

/// <summary>
/// A sprite laid along a line that bends, thick here and thin there: a hose, a rope, a furrow. Whoever has it says where it
/// runs, in world units.
/// </summary>
public sealed class Strand : Drawable
{
    /// <summary>The outermost pixels of a sprite are mixed with what lies beside it, which would show where two strands meet.</summary>
    private const float Seam = 0.01f;

    private readonly List<(Vector2 Place, Vector2 Across, float Share, Colour Colour)> _joints = [];

    /// <summary>Lies from left to right along the line.</summary>
    [Authored] public Sprite? Sprite { get; set; }

    internal override bool StaysInWorld => true;
    internal override Bounds Extent => View.Everywhere;

    /// <summary>Begins a new line.</summary>
    public void Clear() => _joints.Clear();

    /// <summary>The line goes on to that point.</summary>
    /// <param name="across">From there to the edge on its left.</param>
    /// <param name="share">The part of the sprite that lies before it.</param>
    public void Add(Vector2 place, Vector2 across, float share, Colour colour) =>
        _joints.Add((place * View.PixelsPerUnit, across * View.PixelsPerUnit, float.Lerp(Seam, 1 - Seam, share), colour));

    internal override void Draw(Brush brush)
    {
        if (_joints.Count < 2) return;
        var ribbon = new Ribbon(brush, Sprite);
        foreach (var joint in _joints) ribbon.Add(joint.Place, joint.Across, joint.Share, joint.Colour);
    }
}
