using System.Numerics;

namespace Zorpa.ContentBuild;

/// <summary>A sprite on its way into an atlas.</summary>
/// <param name="Name">Inside the bundle: "wenri/arm_front".</param>
/// <param name="Atlas">Only pieces with the same word here share an atlas.</param>
/// <param name="Size">In reference pixels.</param>
/// <param name="Cutouts">Drawn once for each fineness of displays.</param>
internal sealed record Piece(string Name, string Atlas, Vector2 Size, Vector2 Pivot, Border Border, float Sharpness, Cutout[] Cutouts);
