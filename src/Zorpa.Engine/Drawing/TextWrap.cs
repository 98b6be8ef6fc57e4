namespace Zorpa.Engine;

/// <summary>Divides glyphs into lines. All lengths are in ems.</summary>
internal static class TextWrap
{
    /// <summary>A line that would be emptier than this may end at a less good place.</summary>
    private const float LeastFilled = 0.65f;

    /// <summary>Where words are written together, the last two letters of one don't stand alone.</summary>
    private const float LeastAtEnd = 2.5f;

    /// <summary>Sums of widths carry rounding errors, and what was measured must fit.</summary>
    public const float Slack = 0.001f;

    /// <param name="room">How long a line may be.</param>
    /// <param name="spacing">Added between letters.</param>
    public static void Divide(List<TextGlyph> glyphs, float room, float spacing, List<TextLine> lines)
    {
        lines.Clear();
        for (var start = 0; start < glyphs.Count; start = lines[^1].End)
        {
            lines.Add(Next(glyphs, start, room, spacing));
            if (lines[^1] is { Width: < LeastAtEnd } end && glyphs[end.Start].Break == TextBreak.Syllable)
                Lengthen(end, glyphs, room, spacing, lines);
        }
    }

    /// <summary>The part of a line that there is room for, by whole letters.</summary>
    public static TextLine Cut(List<TextGlyph> glyphs, TextLine line, float room, float spacing)
    {
        var (width, end, kept) = (0f, line.Start, 0f);
        for (var i = line.Start; i < line.End; i++)
        {
            if (i == line.Start || glyphs[i].Letter != glyphs[i - 1].Letter) (end, kept) = (i, width);
            width += Advance(glyphs[i], spacing);
            if (width - spacing > room + Slack) return line with { End = end, Width = Math.Max(0, kept - spacing) };
        }
        return line;
    }

    public static float Advance(TextGlyph glyph, float spacing) => glyph.Advance == 0 ? 0 : glyph.Advance + spacing;

    /// <summary>The line before gives some letters to the last one, unless both together would need another line then.</summary>
    private static void Lengthen(TextLine end, List<TextGlyph> glyphs, float room, float spacing, List<TextLine> lines)
    {
        var shorter = Next(glyphs, lines[^2].Start, lines[^2].Width + end.Width - LeastAtEnd, spacing);
        var longer = Next(glyphs, shorter.End, room, spacing);
        if (longer.End == end.End) (lines[^2], lines[^1]) = (shorter, longer);
    }

    private static TextLine Next(List<TextGlyph> glyphs, int start, float room, float spacing)
    {
        // Where the line could end after each kind of break, and how wide it was there.
        Span<TextLine> ends = stackalloc TextLine[(int)TextBreak.Line];
        var (width, inked) = (0f, 0f);
        for (var i = start; i < glyphs.Count; i++)
        {
            var glyph = glyphs[i];
            if (i > start)
            {
                if (glyph.Break == TextBreak.Line) return new TextLine(start, i, Math.Max(0, width - spacing));
                ends[(int)glyph.Break] = new TextLine(start, i, inked - spacing);
            }
            width += Advance(glyph, spacing);
            if (glyph.IsBlank) continue;
            if (width - spacing > room + Slack && Best(ends, room) is { End: > 0 } best) return best;
            inked = width;
        }
        return new TextLine(start, glyphs.Count, Math.Max(0, width - spacing));
    }

    /// <summary>The best kind of break that leaves the line well filled, or else the best there is.</summary>
    private static TextLine Best(ReadOnlySpan<TextLine> ends, float room)
    {
        for (var kind = TextBreak.Word; kind >= TextBreak.Cluster; kind--)
            if (ends[(int)kind].Width >= room * LeastFilled) return ends[(int)kind];
        for (var kind = TextBreak.Word; kind > TextBreak.Letter; kind--)
            if (ends[(int)kind].End > 0) return ends[(int)kind];
        return ends[(int)TextBreak.Letter];
    }
}
