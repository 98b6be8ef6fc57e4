using System.Numerics;
using System.Runtime.InteropServices;

namespace Zorpa.Engine;

/// <summary>Where each glyph of a text stands, in reference pixels around its object's place, y up.</summary>
internal sealed class TextLayout(Text text)
{
    /// <summary>In ems. Alike in all languages, so that a screen made for one suits the others.</summary>
    private const float LineHeight = 1.3f;

    /// <summary>Two marks above and one below a letter need more air between lines.</summary>
    private const float ThaiLineDistance = 1.5f;

    /// <summary>The middle of capitals and digits stands in the middle of a line, else buttons look crooked.</summary>
    private const float MiddleOverBaseline = 0.35f;

    private readonly List<TextLine> _lines = [];
    private readonly List<TextLine> _measured = [];
    private readonly List<Vector2> _places = [];

    public List<TextGlyph> Glyphs { get; } = [];
    public IReadOnlyList<TextLine> Lines => _lines;

    /// <summary>The size that the text came to be set in.</summary>
    public float Size { get; private set; }

    /// <summary>What the glyphs cover with their outline and shadow.</summary>
    public Bounds Extent { get; private set; }

    /// <summary>Letter spacing is written for the full size and shrinks with it, so in ems it stays the same.</summary>
    private float Spacing => text.LetterSpacing / text.Size;

    private float LineDistance => text.LineSpacing * (text.UsedLanguage == "th" ? ThaiLineDistance : LineHeight);

    /// <summary>Where the origin of a glyph lies. Only for those on a line.</summary>
    public Vector2 PlaceOf(int glyph) => _places[glyph];

    /// <summary>Where a letter begins, and the last one ends, in a text of one line.</summary>
    public float EdgeOf(int letter)
    {
        if (Glyphs.Count == 0) return (text.Object.Area?.Rect ?? default).At(new Vector2((int)text.Align / 2f, 0)).X;
        var glyph = Glyphs.FindIndex(glyph => glyph.Letter >= letter);
        return glyph >= 0 ? BeginningOf(glyph) : BeginningOf(Glyphs.Count - 1) + Glyphs[^1].Advance * Size;
    }

    /// <summary>How much room the text takes in full size, wrapped at a width.</summary>
    public Vector2 Measure(float width)
    {
        TextWrap.Divide(Glyphs, width / text.Size, Spacing, _measured);
        var longest = 0f;
        foreach (var line in _measured) longest = Math.Max(longest, line.Width);
        return new Vector2(longest, HeightOf(_measured)) * text.Size;
    }

    public void Arrange()
    {
        var area = text.Object.Area?.Rect;
        var room = area?.Size ?? new Vector2(float.PositiveInfinity);
        Divide(text.Size, room);
        if (text.Overflow == TextOverflow.Shrink && !(Fits(room) && AreWordsWhole())) Shrink(room);
        if (text.Overflow == TextOverflow.Cut) Cut(room);
        else if (text is { IsBalanced: true, Wraps: true } && _lines.Count > 1) Balance(room.X / Size);
        Place(area ?? default);
    }

    private float BeginningOf(int glyph) => _places[glyph].X - Glyphs[glyph].Offset.X * Size;

    private float HeightOf(List<TextLine> lines) => lines.Count == 0 ? 0 : LineHeight + (lines.Count - 1) * LineDistance;

    private void Divide(float size, Vector2 room)
    {
        Size = size;
        TextWrap.Divide(Glyphs, text.Wraps ? room.X / size : float.PositiveInfinity, Spacing, _lines);
    }

    private void Shrink(Vector2 room)
    {
        var (fitting, tooLarge) = (Math.Min(text.MinSize, text.Size), text.Size);
        Divide(fitting, room);
        // What not even the smallest size keeps together may be broken in any.
        var mayBreak = !AreWordsWhole();
        while (tooLarge - fitting > 0.5f)
        {
            Divide((fitting + tooLarge) / 2, room);
            if (Fits(room) && (mayBreak || AreWordsWhole())) fitting = Size;
            else tooLarge = Size;
        }
        Divide(fitting, room);
    }

    /// <summary>The best breaks that there are without another line, and of those the narrowest.</summary>
    private void Balance(float room)
    {
        const float Step = 0.5f;
        var (count, best, bestWidth) = (_lines.Count, QualityOfBreaks(), room);
        for (var width = room - Step; width > room / 2; width -= Step)
        {
            TextWrap.Divide(Glyphs, width, Spacing, _lines);
            if (_lines.Count > count) break;
            if (QualityOfBreaks() is var quality && quality >= best) (best, bestWidth) = (quality, width);
        }
        TextWrap.Divide(Glyphs, bestWidth, Spacing, _lines);
    }

    private int QualityOfBreaks()
    {
        var quality = 0;
        for (var i = 1; i < _lines.Count; i++) quality += (int)Glyphs[_lines[i].Start].Break;
        return quality;
    }

    private bool AreWordsWhole()
    {
        for (var i = 1; i < _lines.Count; i++)
            if (Glyphs[_lines[i].Start].Break == TextBreak.Letter) return false;
        return true;
    }

    private bool Fits(Vector2 room)
    {
        foreach (var line in _lines)
            if (line.Width > room.X / Size + TextWrap.Slack) return false;
        return _lines.Count <= LinesIn(room.Y);
    }

    private void Cut(Vector2 room)
    {
        var count = (int)Math.Clamp(LinesIn(room.Y), 1, _lines.Count);
        _lines.RemoveRange(count, _lines.Count - count);
        foreach (ref var line in CollectionsMarshal.AsSpan(_lines)) line = TextWrap.Cut(Glyphs, line, room.X / Size, Spacing);
    }

    /// <summary>How many lines there is room for. The air above the first and below the last one needs none.</summary>
    private float LinesIn(float height) => MathF.Floor(1 + (height / Size + TextWrap.Slack - 1) / LineDistance);

    private void Place(Bounds area)
    {
        _places.Clear();
        CollectionsMarshal.SetCount(_places, Glyphs.Count);

        var top = area.Max.Y - (area.Height - HeightOf(_lines) * Size) * (int)text.VerticalAlign / 2;
        var baseline = top - (LineHeight / 2 + MiddleOverBaseline) * Size;
        Bounds? ink = null;
        foreach (var line in _lines)
        {
            var pen = new Vector2(area.Min.X + (area.Width - line.Width * Size) * (int)text.Align / 2, baseline);
            for (var i = line.Start; i < line.End; i++)
            {
                var glyph = Glyphs[i];
                var place = _places[i] = pen + glyph.Offset * Size;
                pen.X += TextWrap.Advance(glyph, Spacing) * Size;
                if (glyph.IsBlank) continue;
                var covered = new Bounds(place + glyph.Ink.Min * Size, place + glyph.Ink.Max * Size);
                ink = ink?.Including(covered) ?? covered;
            }
            baseline -= LineDistance * Size;
        }
        Extent = ink is { } glyphs ? WithOutlineAndShadow(glyphs) : default;
    }

    private Bounds WithOutlineAndShadow(Bounds glyphs)
    {
        const float Smoothing = 1;
        var scale = Size / text.Size;
        var margin = new Vector2(text.OutlineWidth * scale + Smoothing);
        var outlined = new Bounds(glyphs.Min - margin, glyphs.Max + margin);
        var offset = text.ShadowOffset * scale;
        return text.ShadowColour.A == 0 ? outlined : outlined.Including(new Bounds(outlined.Min + offset, outlined.Max + offset));
    }
}
