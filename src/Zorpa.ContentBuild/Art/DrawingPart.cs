using System.Numerics;
using System.Xml.Linq;

namespace Zorpa.ContentBuild;

/// <summary>A piece of a drawing: a whole picture, another look of it, or one part of a rig.</summary>
/// <param name="Name">Name of its group; empty for the picture as it is usually seen.</param>
/// <param name="Parent">The part that it moves with, or empty.</param>
/// <param name="Pivot">In pixels of the drawing.</param>
/// <param name="Swing">How many times a second it swings when it lags behind; null for what is stiff.</param>
/// <param name="IsEmpty">A joint without a picture of its own.</param>
/// <param name="Replaced">What a look hides of the usual picture, by ids; null for what is no look.</param>
internal sealed record DrawingPart(
    string Name, string Parent, XElement Element, Vector2 Pivot, float? Swing, bool IsHidden, bool IsEmpty,
    string[]? Replaced = null);
