using System.Numerics;
using SkiaSharp;

namespace Zorpa.Engine;

/// <summary>
/// What a drawable draws with, into the sketch of a picture. Its object's place is the origin, one unit is one reference
/// pixel and y points down: the same for the interface and the world, whatever the size on screen.
/// </summary>
internal sealed class Brush(Textures textures)
{
    private Sketch _sketch = null!;
    private SKColor _spriteColour;

    /// <summary>The drawable's tint, faded by all groups above it.</summary>
    public Colour Tint { get; private set; }

    /// <summary>From reference pixels around the object's place to those of the picture.</summary>
    public Matrix3x2 ToPixels { get; private set; }

    /// <summary>Target pixels of one reference pixel, for those who prepare something in the right fineness.</summary>
    public float Scale { get; private set; }

    /// <summary>Size of the whole picture in pixels, for which sprites come in more than one fineness.</summary>
    public Vector2 Screen => _sketch.View.All.Size;

    /// <summary>What was drawn since the last drawable, if no sprites.</summary>
    public Figure? Figure { get; private set; }

    public Texture TextureOf(Atlas atlas) => textures.Get(atlas, Scale / atlas.Scale);

    /// <summary>Draws a convex piece of an atlas.</summary>
    public void Draw(ReadOnlySpan<Vertex> corners, Texture texture) => _sketch.Add(texture, corners, ToPixels, [_spriteColour]);

    /// <summary>The same coloured under <see cref="Tint"/>, evenly or with a colour for each corner.</summary>
    public void Draw(ReadOnlySpan<Vertex> corners, Texture texture, ReadOnlySpan<Colour> colours)
    {
        Span<SKColor> bytes = stackalloc SKColor[colours.Length];
        for (var i = 0; i < bytes.Length; i++) bytes[i] = (colours[i] * Tint).ToBytes();
        _sketch.Add(texture, corners, ToPixels, bytes);
    }

    /// <summary>Draws the one thing that a drawable without sprites consists of.</summary>
    public void Draw(Figure figure) => Figure = figure;

    /// <summary>Begins a picture.</summary>
    internal void Begin(Sketch sketch) => _sketch = sketch;

    /// <summary>Gets ready for the next drawable.</summary>
    internal void Set(in Matrix3x2 toPixels, Colour tint)
    {
        (ToPixels, Tint, Figure) = (toPixels, tint, null);
        Scale = MathF.Sqrt(MathF.Max(
            toPixels.M11 * toPixels.M11 + toPixels.M12 * toPixels.M12, toPixels.M21 * toPixels.M21 + toPixels.M22 * toPixels.M22));
        _spriteColour = tint.ToBytes();
    }
}
