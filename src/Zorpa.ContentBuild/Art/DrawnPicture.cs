namespace Zorpa.ContentBuild;

/// <summary>A source picture as sprites, and for a rig the template that puts them together.</summary>
internal sealed record DrawnPicture(SourceAsset Source, string Name, IReadOnlyList<Piece> Pieces, byte[]? Template);
