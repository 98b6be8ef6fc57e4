/*
 * Turns the source drawings of a bundle into the bytes of a finished bundle: pictures are drawn in
 * parallel, their pieces are packed into atlas pages, and then sprites and templates are added to
 * the writer.
 */
namespace Zorpa.ContentBuild;

/// <summary>All pictures of one bundle, drawn and laid into atlases.</summary>
internal static class ArtFolder
{
    public static byte[] Build(string bundle, IReadOnlyList<SourceAsset> sources, ArtSizes sizes)
    {
        var writer = new BundleWriter();
        // AsOrdered keeps the order of the sources, so the parallel work doesn't shuffle the
        // bundle's entries. The name loses bundle and slash: "board/bomb_big" in "board" becomes
        // "bomb_big".
        var pictures = sources.AsParallel().AsOrdered()
            .Select(source => new DrawnPicture(source, source.Name[(bundle.Length + 1)..], sizes)).ToList();
        // Must come before the loop below, since it fills the Places that each sprite is written
        // with.
        LayOut(pictures.SelectMany(picture => picture.Pieces), writer);
        foreach (var picture in pictures)
        {
            var source = picture.Source.File.Path;
            foreach (var piece in picture.Pieces)
                writer.AddSprite(new BundledSprite(piece.Name, piece.Size, piece.Pivot, piece.Border, piece.Places), source);
            if (picture.Template is { } template) writer.AddFile("template", picture.Name, source, template);
        }
        return writer.Finish();
    }

    private static void LayOut(IEnumerable<Piece> pieces, BundleWriter writer)
    {
        // Each atlas is laid out once per display, so two atlases and three displays would make
        // six sheets.
        var sheets =
            from atlas in pieces.GroupBy(piece => piece.Atlas)
            from display in Enumerable.Range(0, DrawnPicture.Displays.Length)
            select (Pieces: atlas.ToList(), Display: display);
        var pages = sheets.AsParallel().AsOrdered().SelectMany(sheet => AtlasPage.Lay(sheet.Pieces, sheet.Display));
        foreach (var page in pages)
        {
            var atlas = writer.AddAtlas(page.Png, page.Scale);
            // A piece gets one place per display, at the index of that display.
            foreach (var (piece, region) in page.Regions)
                piece.Places[page.Display] = new SpritePlace(atlas, region, piece.Cutouts[page.Display].Visible);
        }
    }
}
