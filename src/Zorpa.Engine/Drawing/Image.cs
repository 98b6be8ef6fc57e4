using System.Numerics;

namespace Zorpa.Engine;

/// <summary>
/// Shows a sprite: over its area in the interface, at its own size in the world, where 100 reference pixels are one
/// unit. A sprite with borders keeps them when it is stretched over an area.
/// </summary>
public class Image : Drawable, ITouchable
{
    [Authored] public Sprite? Sprite { get; set; }

    /// <summary>Repeats the sprite over the area, from the upper left corner, instead of stretching it.</summary>
    [Authored] public bool IsTiled { get; set; }

    /// <summary>
    /// Background that no window is too wide for: on each side follow two more of it, every second one mirrored. What is there
    /// once belongs in a picture of its own.
    /// </summary>
    [Authored] public bool IsEndless { get; set; }

    [Authored] public bool FlipX { get; set; }
    [Authored] public bool FlipY { get; set; }

    /// <summary>The way in which a part of it is shown, as gauges and cooling down buttons do.</summary>
    [Authored] public ImageFill Fill { get; set; }

    /// <summary>The share that is shown, from 0 to 1.</summary>
    [Authored] public float FillAmount { get; set; } = 1;

    /// <summary>Where a radial fill begins, in degrees clockwise from the top.</summary>
    [Authored] public float FillStart { get; set; }

    /// <summary>False: touches go through it.</summary>
    [Authored] public bool IsTouchable { get; set; } = true;

    internal override Bounds Extent => IsEndless ? Whole.Wider(new Vector2(CopiesBeside * Whole.Width, 0)) : Whole;

    private int CopiesBeside => IsEndless ? 2 : 0;

    private Bounds Whole => Object.Area is { } area
        ? Bounds.Around(area.Rect.Center, area.Size + new Vector2(2 * Sprite?.Air ?? 0))
        : Sprite is null ? default : OwnRect(Sprite);

    internal override void Draw(Brush brush)
    {
        if (Sprite?.For(brush.Screen) is not { } sprite) return;
        var whole = Whole;
        for (var place = -CopiesBeside; place <= CopiesBeside; place++)
        {
            var aside = new Vector2(place * whole.Width, 0);
            Draw(brush, sprite, new Bounds(whole.Min + aside, whole.Max + aside), FlipX ^ int.IsOddInteger(place));
        }
    }

    private void Draw(Brush brush, Sprite sprite, Bounds rect, bool isMirrored)
    {
        var columns = Across(sprite, rect, isMirrored);
        var rows = Down(sprite, rect);
        var texture = brush.TextureOf(sprite.Atlas);
        var cut = Fill == ImageFill.Whole ? default : new FillCut(Fill, FillAmount, FillStart, Seen(columns, rows));
        Span<Vertex> corners = stackalloc Vertex[4];
        for (var row = 0; row < rows.Count; row++)
        {
            var y = rows[row];
            if (y.IsEmpty) continue;
            for (var column = 0; column < columns.Count; column++)
            {
                var x = columns[column];
                if (x.IsEmpty) continue;
                corners[0] = new Vertex(new Vector2(x.Start, y.Start), new Vector2(x.TexelStart, y.TexelStart));
                corners[1] = new Vertex(new Vector2(x.End, y.Start), new Vector2(x.TexelEnd, y.TexelStart));
                corners[2] = new Vertex(new Vector2(x.End, y.End), new Vector2(x.TexelEnd, y.TexelEnd));
                corners[3] = new Vertex(new Vector2(x.Start, y.End), new Vector2(x.TexelStart, y.TexelEnd));
                if (Fill == ImageFill.Whole) brush.Draw(corners, texture);
                else cut.Draw(corners, brush, texture);
            }
        }
    }

    /// <summary>Around the object, which is at the sprite's pivot also when it is flipped.</summary>
    private Bounds OwnRect(Sprite sprite)
    {
        var pivot = new Vector2(FlipX ? 1 - sprite.Pivot.X : sprite.Pivot.X, FlipY ? 1 - sprite.Pivot.Y : sprite.Pivot.Y);
        return new Bounds(-pivot * sprite.Size, (Vector2.One - pivot) * sprite.Size);
    }

    private SpriteAxis Across(Sprite sprite, Bounds rect, bool isMirrored) => new()
    {
        Start = rect.Min.X,
        Length = rect.Width,
        Size = sprite.Size.X,
        Visible = (sprite.Visible.Min.X, sprite.Visible.Max.X),
        Texel = sprite.Region.X,
        Scale = sprite.Region.Width / sprite.Visible.Width,
        Border = Object.Area is null ? default : (sprite.Border.Left, sprite.Border.Right),
        IsTiled = IsTiled,
        IsMirrored = isMirrored,
    };

    private SpriteAxis Down(Sprite sprite, Bounds rect) => new()
    {
        Start = -rect.Max.Y,
        Length = rect.Height,
        Size = sprite.Size.Y,
        Visible = (sprite.Size.Y - sprite.Visible.Max.Y, sprite.Size.Y - sprite.Visible.Min.Y),
        Texel = sprite.Region.Y,
        Scale = sprite.Region.Height / sprite.Visible.Height,
        Border = Object.Area is null ? default : (sprite.Border.Top, sprite.Border.Bottom),
        IsTiled = IsTiled,
        IsMirrored = FlipY,
    };

    /// <summary>A fill runs over what can be seen, so that a little of it is never hidden in an empty margin.</summary>
    private static Bounds Seen(in SpriteAxis columns, in SpriteAxis rows)
    {
        var (left, right) = (columns[0].Start, columns[columns.Count - 1].End);
        var (top, bottom) = (rows[0].Start, rows[rows.Count - 1].End);
        return new Bounds(
            new Vector2(Math.Min(left, right), Math.Min(top, bottom)), new Vector2(Math.Max(left, right), Math.Max(top, bottom)));
    }
}
