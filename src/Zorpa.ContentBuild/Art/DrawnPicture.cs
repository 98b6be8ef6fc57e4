using System.Numerics;

namespace Zorpa.ContentBuild;

/// <summary>A source picture as sprites, and for a rig the template that puts them together.</summary>
internal sealed class DrawnPicture
{
    /// <summary>Pixels of the display for one reference pixel; everything is drawn for each of them.</summary>
    public static readonly int[] Displays = [1, 2];

    /// <summary>What covers more than a third of the screen lies alone, so that nobody loads it for a small neighbour.</summary>
    private static readonly float LargeArea = Canvas.Reference.X * Canvas.Reference.Y / 3;

    private readonly Drawing _drawing;
    private readonly ArtSize _size;

    /// <param name="name">Inside its bundle.</param>
    public DrawnPicture(SourceAsset source, string name, ArtSizes sizes)
    {
        (Source, Name) = (source, name);
        _drawing = new Drawing(source.File);
        _size = sizes.Of(source.Name, _drawing.IsSliced);

        Pieces = [.. _drawing.Parts.Where(part => !part.IsEmpty).Select(Draw)];
        if (_drawing.IsRig) Template = RigTemplate.Write(source.Name, _drawing.Parts, OnSheet(_drawing.Pivot), part => OnSheet(part.Pivot));
    }

    public SourceAsset Source { get; }
    public string Name { get; }
    public IReadOnlyList<Piece> Pieces { get; }
    public byte[]? Template { get; }

    private Vector2 Size => _drawing.Size * _size.Scale;

    private Piece Draw(DrawingPart part)
    {
        var (left, top, right, bottom) = _drawing.Border;
        return new Piece
        {
            Name = part.Name == "" ? Name : $"{Name}/{part.Name}",
            Atlas = _drawing.IsRig || Size.X * Size.Y > LargeArea ? Name : $"{_size.Sharpness}",
            Size = Size,
            Pivot = OnSheet(part.Pivot) / Size,
            Border = new Border(left * _size.Scale, top * _size.Scale, right * _size.Scale, bottom * _size.Scale),
            Air = _size.Air,
            Cutouts = Cut(part),
        };
    }

    private Cutout[] Cut(DrawingPart part)
    {
        using var drawn = _drawing.Draw(part);
        return Array.ConvertAll(Displays,
            display => new Cutout(drawn, _drawing.Size, Size, display * _size.Sharpness, keepsMargins: _drawing.IsSliced));
    }

    /// <summary>From pixels of the drawing to reference pixels from the lower left corner.</summary>
    private Vector2 OnSheet(Vector2 point) => new Vector2(point.X, _drawing.Size.Y - point.Y) * _size.Scale;
}
