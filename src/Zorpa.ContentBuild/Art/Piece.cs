using System.Numerics;

namespace Zorpa.ContentBuild;

/// <summary>A sprite on its way into an atlas. Sizes are in reference pixels.</summary>
internal sealed class Piece
{
    /// <summary>Inside the bundle: "wenri/arm_front".</summary>
    public required string Name { get; init; }

    /// <summary>Only pieces with the same word here share an atlas.</summary>
    public required string Atlas { get; init; }

    public required Vector2 Size { get; init; }
    public required Vector2 Pivot { get; init; }
    public required Border Border { get; init; }

    /// <summary>One for each of <see cref="DrawnPicture.Displays"/>.</summary>
    public required Cutout[] Cutouts { get; init; }

    /// <summary>Where each of the cutouts went.</summary>
    public SpritePlace[] Places { get; } = new SpritePlace[DrawnPicture.Displays.Length];
}
