using System.Numerics;
using SkiaSharp;

namespace Zorpa.Engine;

/// <summary>A picture of the content, as a region of an atlas. Sizes are in reference pixels.</summary>
public sealed class Sprite
{
    public required string Name { get; init; }
    public required Vector2 Size { get; init; }
    public required Atlas Atlas { get; init; }
    public required PixelRect Region { get; init; }

    /// <summary>
    /// Where the region lies inside the sprite's rectangle, from its lower left corner: empty margins are cut off.
    /// </summary>
    public required Bounds Visible { get; init; }

    /// <summary>As a share of the size, from the lower left.</summary>
    public Vector2 Pivot { get; init; } = new(0.5f);

    /// <summary>The parts that keep their size when it is stretched.</summary>
    public Border Border { get; init; }

    /// <summary>
    /// How far it reaches beyond the area it is laid over, on all sides: an area is what a panel covers, and its shadow
    /// needs no room.
    /// </summary>
    public float Air { get; init; }

    /// <summary>The same from an atlas with twice the pixels.</summary>
    internal Sprite? Finer { get; init; }

    /// <summary>Those that were asked for, so that friends can blink without making names each time.</summary>
    private Dictionary<string, Sprite>? Looks { get; set; }

    /// <summary>The same picture with other parts that keep their size.</summary>
    public Sprite WithBorder(Border border) => new()
    {
        Name = Name,
        Size = Size,
        Atlas = Atlas,
        Region = Region,
        Visible = Visible,
        Pivot = Pivot,
        Border = border,
        Air = Air,
        Finer = Finer?.WithBorder(border),
    };

    /// <summary>What it shows as a picture of its own, with all the pixels there are.</summary>
    public Picture ToPicture()
    {
        if (Finer is not null) return Finer.ToPicture();
        var picture = new Picture((int)MathF.Round(Size.X * Atlas.Scale), (int)MathF.Round(Size.Y * Atlas.Scale));
        using var atlas = Atlas.Copy();
        var corner = new Vector2(Visible.Min.X, Size.Y - Visible.Max.Y) * Atlas.Scale;
        picture.Paint(canvas => canvas.DrawImage(
            atlas,
            SKRect.Create(Region.X, Region.Y, Region.Width, Region.Height),
            SKRect.Create(MathF.Round(corner.X), MathF.Round(corner.Y), Region.Width, Region.Height),
            SKSamplingOptions.Default));
        return picture;
    }

    /// <summary>The one that is sharp on a screen of so many pixels.</summary>
    internal Sprite For(Vector2 screen) =>
        Finer is not null && screen.X > Canvas.Reference.X && screen.Y > Canvas.Reference.Y ? Finer : this;

    /// <summary>Another look of the same picture, or this one when it has none of that name.</summary>
    /// <param name="look">As clips write it: "/shut".</param>
    internal Sprite WithLook(string look, Assets assets)
    {
        if ((Looks ??= []).TryGetValue(look, out var known)) return known;
        return Looks[look] = look.Length > 1 && assets.Find<Sprite>(Name + look) is { } found ? found : this;
    }

    /// <summary>The shortest area along an axis (0 across, 1 down) that leaves its borders as they are.</summary>
    internal float LeastAlong(int axis) => Border.Along(axis) - 2 * Air;
}

/// <summary>Widths along the four sides of a rectangle.</summary>
public readonly record struct Border(float Left, float Top, float Right, float Bottom)
{
    /// <summary>What they take together along an axis: 0 across, 1 down.</summary>
    internal float Along(int axis) => axis == 0 ? Left + Right : Top + Bottom;
}
