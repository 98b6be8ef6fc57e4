using System.Numerics;
using System.Runtime.InteropServices;
using SkiaSharp;

namespace Zorpa.ContentBuild;

/// <summary>The pixels of a sprite without its empty margins.</summary>
internal sealed class Cutout
{
    private readonly uint[] _pixels;

    /// <param name="drawn">The drawing, in its own pixels.</param>
    /// <param name="drawingSize">Size of the whole sheet.</param>
    /// <param name="size">The same in reference pixels.</param>
    /// <param name="scale">Atlas pixels for one reference pixel.</param>
    /// <param name="keepsMargins">True for sliced pictures: their borders are measured from the edge of the sheet.</param>
    public Cutout(SKPicture drawn, Vector2 drawingSize, Vector2 size, float scale, bool keepsMargins)
    {
        Scale = scale;
        // Whole pixels, so that what touches the edge of the sheet ends in full colour and joins its neighbour.
        var width = Math.Max(1, (int)MathF.Round(size.X * scale));
        var height = Math.Max(1, (int)MathF.Round(size.Y * scale));
        using var sheet = new SKBitmap(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul));
        using (var canvas = new SKCanvas(sheet))
        {
            canvas.Clear();
            canvas.Scale(width / drawingSize.X, height / drawingSize.Y);
            canvas.DrawPicture(drawn);
        }
        var all = MemoryMarshal.Cast<byte, uint>(sheet.GetPixelSpan());
        Area = keepsMargins ? new PixelRect(0, 0, width, height) : VisibleArea(all, width, height);
        _pixels = new uint[Area.Width * Area.Height];
        for (var y = 0; y < Area.Height; y++)
            all.Slice((Area.Y + y) * width + Area.X, Area.Width).CopyTo(_pixels.AsSpan(y * Area.Width));

        var pixel = size / new Vector2(width, height);
        var corner = new Vector2(Area.X, height - Area.Y - Area.Height) * pixel;
        Visible = new Bounds(corner, corner + new Vector2(Area.Width, Area.Height) * pixel);
    }

    public float Scale { get; }

    /// <summary>The part of the sheet that was kept, in atlas pixels.</summary>
    public PixelRect Area { get; }

    /// <summary>The same in reference pixels, from the lower left corner of the sheet.</summary>
    public Bounds Visible { get; }

    /// <summary>Copies it into an atlas, its outermost pixels repeated all round so that no neighbour shines in.</summary>
    public void CopyTo(Span<uint> atlas, int atlasWidth, int left, int top, int bleed)
    {
        for (var y = -bleed; y < Area.Height + bleed; y++)
        {
            var row = _pixels.AsSpan(Math.Clamp(y, 0, Area.Height - 1) * Area.Width, Area.Width);
            var target = atlas.Slice((top + y) * atlasWidth + left - bleed, Area.Width + 2 * bleed);
            target[..bleed].Fill(row[0]);
            row.CopyTo(target[bleed..]);
            target[^bleed..].Fill(row[^1]);
        }
    }

    /// <summary>One clear pixel stays around it where the sheet has room, which keeps turned edges smooth.</summary>
    private static PixelRect VisibleArea(ReadOnlySpan<uint> pixels, int width, int height)
    {
        var (left, top, right, bottom) = (width, height, -1, -1);
        for (var y = 0; y < height; y++)
        {
            var row = pixels.Slice(y * width, width);
            var first = row.IndexOfAnyExcept(0u);
            if (first < 0) continue;
            left = Math.Min(left, first);
            right = Math.Max(right, row.LastIndexOfAnyExcept(0u));
            top = Math.Min(top, y);
            bottom = y;
        }
        if (right < 0) return new PixelRect(0, 0, 1, 1);
        (left, top) = (Math.Max(0, left - 1), Math.Max(0, top - 1));
        return new PixelRect(left, top, Math.Min(width, right + 2) - left, Math.Min(height, bottom + 2) - top);
    }
}
