namespace Zorpa.Engine;

/// <summary>A stretch of glyphs on one line.</summary>
/// <param name="End">The first glyph that is not on it.</param>
/// <param name="Width">In ems, without the blanks at which it was wrapped.</param>
internal readonly record struct TextLine(int Start, int End, float Width);
