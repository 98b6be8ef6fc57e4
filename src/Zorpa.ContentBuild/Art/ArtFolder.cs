using System.Numerics;

namespace Zorpa.ContentBuild;

/// <summary>All pictures of one bundle, drawn and laid into atlases.</summary>
internal sealed class ArtFolder(string bundle, IReadOnlyList<SourceAsset> sources, ArtSizes sizes)
{
    /// <summary>Pixels of the display for one reference pixel; each has atlases of its own.</summary>
    private static readonly int[] Displays = [1, 2];

    /// <summary>What covers more than a third of the screen lies alone, so that nobody loads it for a small neighbour.</summary>
    private const float LargeArea = 640 * 1136 / 3f;

    public byte[] Build()
    {
        var writer = new BundleWriter();
        var pictures = sources.AsParallel().AsOrdered().Select(Draw).ToList();
        var pieces = pictures.SelectMany(picture => picture.Pieces).ToList();
        var places = pieces.ToDictionary(piece => piece, _ => new SpritePlace[Displays.Length]);
        var sheets = from atlas in pieces.GroupBy(piece => piece.Atlas) from display in Enumerable.Range(0, Displays.Length) select (Pieces: atlas.ToList(), display);
        foreach (var (display, pages) in sheets.AsParallel().AsOrdered().Select(sheet => (sheet.display, AtlasPage.Lay(sheet.Pieces, sheet.display))))
            foreach (var page in pages)
            {
                var atlas = writer.AddAtlas(page.Png, page.Scale);
                foreach (var (piece, region) in page.Regions) places[piece][display] = new SpritePlace(atlas, region, piece.Cutouts[display].Visible);
            }
        foreach (var picture in pictures)
        {
            foreach (var piece in picture.Pieces)
                writer.AddSprite(new BundledSprite(piece.Name, piece.Size, piece.Pivot, piece.Border, places[piece]), picture.Source.File.Path);
            if (picture.Template is { } template) writer.AddFile("template", picture.Name, picture.Source.File.Path, template);
        }
        return writer.Finish();
    }

    private DrawnPicture Draw(SourceAsset source)
    {
        var name = source.Name[(bundle.Length + 1)..];
        var drawing = new Drawing(source.File);
        var isSliced = drawing.Border != default;
        var (scale, sharpness) = sizes.Of(source.Name, isSliced);
        var size = drawing.Size * scale;
        var atlas = drawing.IsRig || size.X * size.Y > LargeArea ? name : $"{sharpness}";

        var joints = new Dictionary<DrawingPart, Vector2>();
        var pieces = new List<Piece>();
        foreach (var part in drawing.Parts)
        {
            using var picture = part.IsEmpty ? null : drawing.Draw(part);
            Cutout[] cutouts = picture is null ? [] : [.. Displays.Select(display => new Cutout(picture, drawing.Size, size, display * sharpness, isSliced))];
            var joint = part.Pivot is { } pivot ? OnSheet(pivot) : cutouts is [.., var finest] ? finest.Visible.Center : size / 2;
            joints.Add(part, joint);
            if (!part.IsEmpty)
                pieces.Add(new Piece(drawing.IsRig ? $"{name}/{part.Name}" : name, atlas, size, joint / size, Scale(drawing.Border, scale), sharpness, cutouts));
        }
        return new DrawnPicture(source, name, pieces, drawing.IsRig ? RigTemplate.Write(source.Name, drawing, OnSheet(drawing.Pivot), joints) : null);

        Vector2 OnSheet(Vector2 point) => new Vector2(point.X, drawing.Size.Y - point.Y) * scale;
    }

    private static Border Scale(Border border, float by) => new(border.Left * by, border.Top * by, border.Right * by, border.Bottom * by);
}
