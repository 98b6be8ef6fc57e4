using System.Numerics;

namespace Zorpa.Engine;

/// <summary>One drawn sign. Lengths are in ems, y up, so it serves every size.</summary>
/// <param name="Face">Null for the end of a line, which is not drawn.</param>
/// <param name="Letter">Index of the first letter it stands for. All glyphs of one letter stay together.</param>
/// <param name="Break">Whether a line may end before it.</param>
/// <param name="Colour">Null takes the colour of the text.</param>
internal readonly record struct TextGlyph(
    FontFace? Face, ushort Id, int Letter, float Advance, Vector2 Offset, Bounds Ink, TextBreak Break, Colour? Colour)
{
    public bool IsBlank => Ink == default;
}
