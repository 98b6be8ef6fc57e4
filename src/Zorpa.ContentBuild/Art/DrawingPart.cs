using System.Numerics;
using System.Xml.Linq;

namespace Zorpa.ContentBuild;

/// <summary>A piece of a drawing: a whole picture, or one part of a rig.</summary>
/// <param name="Name">Name of its group; empty for a whole picture.</param>
/// <param name="Parent">The part that it moves with, or empty.</param>
/// <param name="Pivot">In pixels of the drawing; null is the middle of what is seen.</param>
/// <param name="IsEmpty">A joint without a picture of its own.</param>
internal sealed record DrawingPart(string Name, string Parent, XElement Element, Vector2? Pivot, bool IsHidden, bool IsEmpty);
