using System.Runtime.InteropServices;
using SkiaSharp;

namespace Zorpa.ContentBuild;

/// <summary>A finished atlas with the places of its pieces.</summary>
/// <param name="Display">Which of the <see cref="DrawnPicture.Displays"/> it is for.</param>
/// <param name="Scale">Its pixels for one reference pixel.</param>
internal sealed record AtlasPage(int Display, float Scale, byte[] Png, IReadOnlyList<(Piece Piece, PixelRect Region)> Regions)
{
    private const int Bleed = 2;

    /// <summary>This filter alone packs flat colours nearly as small as all together, and is read three times as fast.</summary>
    private static readonly SKPngEncoderOptions Packing = new(SKPngEncoderFilterFlags.Up, 6);

    public static IEnumerable<AtlasPage> Lay(IReadOnlyList<Piece> pieces, int display)
    {
        var areas = pieces.Select(piece => piece.Cutouts[display].Area).ToList();
        var packed = AtlasPacker.Pack([.. areas.Select(area => (area.Width + 2 * Bleed, area.Height + 2 * Bleed))]);
        return
            from i in Enumerable.Range(0, pieces.Count)
            let region = areas[i] with { X = packed[i].X + Bleed, Y = packed[i].Y + Bleed }
            group (pieces[i], region) by packed[i].Page into page
            select Draw([.. page], display);
    }

    private static AtlasPage Draw(IReadOnlyList<(Piece Piece, PixelRect Region)> regions, int display)
    {
        var width = regions.Max(place => place.Region.X + place.Region.Width) + Bleed;
        var height = regions.Max(place => place.Region.Y + place.Region.Height) + Bleed;
        using var page = new SKBitmap(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul));
        page.Erase(SKColors.Transparent);
        var pixels = MemoryMarshal.Cast<byte, uint>(page.GetPixelSpan());
        foreach (var (piece, region) in regions) piece.Cutouts[display].CopyTo(pixels, width, region.X, region.Y, Bleed);
        using var pixmap = page.PeekPixels();
        using var png = pixmap!.Encode(Packing);
        return new AtlasPage(display, regions[0].Piece.Cutouts[display].Scale, png!.ToArray(), regions);
    }
}
