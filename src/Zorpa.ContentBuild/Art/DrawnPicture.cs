using System.Numerics;

namespace Zorpa.ContentBuild;

/// <summary>A source picture as sprites, and for a rig the template that puts them together.</summary>
internal sealed class DrawnPicture
{
    /// <summary>Pixels of the display for one reference pixel; everything is drawn for each of them.</summary>
    public static readonly int[] Displays = [1, 2];

    /// <summary>What covers more than a third of the screen lies alone, so that nobody loads it for a small neighbour.</summary>
    private const float LargeArea = 640 * 1136 / 3f;

    private readonly Drawing _drawing;
    private readonly ArtSize _size;
    private readonly List<Piece> _pieces = [];

    /// <param name="name">Inside its bundle.</param>
    public DrawnPicture(SourceAsset source, string name, ArtSizes sizes)
    {
        (Source, Name) = (source, name);
        _drawing = new Drawing(source.File);
        _size = sizes.Of(source.Name, _drawing.IsSliced);

        var joints = new Dictionary<DrawingPart, Vector2>();
        foreach (var part in _drawing.Parts) joints.Add(part, Draw(part));
        if (_drawing.IsRig) Template = RigTemplate.Write(source.Name, _drawing.Parts, OnSheet(_drawing.Pivot), joints);
    }

    public SourceAsset Source { get; }
    public string Name { get; }
    public IReadOnlyList<Piece> Pieces => _pieces;
    public byte[]? Template { get; }

    private Vector2 Size => _drawing.Size * _size.Scale;

    /// <summary>Adds the part to the pieces, if there is anything to see, and tells where it turns.</summary>
    private Vector2 Draw(DrawingPart part)
    {
        var cutouts = part.IsEmpty ? [] : Cut(part);
        var joint = part.Pivot is { } pivot ? OnSheet(pivot) : cutouts is [.., var finest] ? finest.Visible.Center : Size / 2;
        if (part.IsEmpty) return joint;

        var (left, top, right, bottom) = _drawing.Border;
        _pieces.Add(new Piece
        {
            Name = _drawing.IsRig ? $"{Name}/{part.Name}" : Name,
            Atlas = _drawing.IsRig || Size.X * Size.Y > LargeArea ? Name : $"{_size.Sharpness}",
            Size = Size,
            Pivot = joint / Size,
            Border = new Border(left * _size.Scale, top * _size.Scale, right * _size.Scale, bottom * _size.Scale),
            Cutouts = cutouts,
        });
        return joint;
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
