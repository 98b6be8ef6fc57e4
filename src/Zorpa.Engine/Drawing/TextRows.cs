using SkiaSharp;

namespace Zorpa.Engine;

/// <summary>A laid out text as rows of glyphs that can be drawn again and again, y down.</summary>
internal sealed class TextRows : Figure
{
    private readonly List<(SKTextBlob Glyphs, Colour Colour)> _rows = [];
    private readonly Colour _outlineColour;
    private readonly Colour _shadowColour;
    private readonly SKPoint _shadowOffset;
    private readonly float _outlineWidth;

    public TextRows(Text text, TextLayout layout)
    {
        // What was set smaller to fit keeps its proportions.
        var scale = layout.Size / text.Size;
        _outlineWidth = text.OutlineWidth * scale;
        _outlineColour = text.OutlineColour;
        _shadowColour = text.ShadowColour;
        _shadowOffset = new SKPoint(text.ShadowOffset.X * scale, -text.ShadowOffset.Y * scale);

        using var builder = new SKTextBlobBuilder();
        foreach (var line in layout.Lines)
            for (int start = line.Start, end; start < line.End; start = end)
            {
                end = EndOfRow(layout.Glyphs, start, line.End);
                if (layout.Glyphs[start].Face is not { } face) continue;
                Fill(builder.AllocateRawPositionedRun(face.Pen(layout.Size), end - start, null), layout, start);
                _rows.Add((builder.Build()!, layout.Glyphs[start].Colour ?? text.Colour));
            }
    }

    /// <summary>
    /// False when parts that lie on each other would shine through: letters over their outline, or the outlines of
    /// neighbours.
    /// </summary>
    public bool AreClean(float opacity) =>
        _outlineWidth == 0 && _shadowColour.A == 0
        || opacity == 1 && (_outlineWidth == 0 || _outlineColour.A == 1 && _shadowColour.A is 0 or 1);

    public override void Paint(SKCanvas canvas, Palette palette) => Draw(canvas, palette.Paint(Colour.White), palette.Tint);

    /// <param name="paint">Its filter and blending stay as they are.</param>
    public void Draw(SKCanvas canvas, SKPaint paint, Colour tint)
    {
        if (_shadowColour.A > 0) DrawShape(canvas, _shadowOffset, paint, _shadowColour * tint);
        if (_outlineWidth > 0) DrawShape(canvas, default, paint, _outlineColour * tint);
        paint.Style = SKPaintStyle.Fill;
        foreach (var (glyphs, colour) in _rows)
        {
            paint.ColorF = (colour * tint).ToSkia();
            canvas.DrawText(glyphs, 0, 0, paint);
        }
    }

    public override void Dispose()
    {
        foreach (var (glyphs, _) in _rows) glyphs.Dispose();
    }

    /// <summary>A row has one face and one colour.</summary>
    private static int EndOfRow(List<TextGlyph> glyphs, int start, int endOfLine)
    {
        var end = start + 1;
        while (end < endOfLine && glyphs[end].Face == glyphs[start].Face && glyphs[end].Colour == glyphs[start].Colour) end++;
        return end;
    }

    private static void Fill(SKRawRunBuffer<SKPoint> row, TextLayout layout, int start)
    {
        var ids = row.Glyphs;
        var places = row.Positions;
        for (var i = 0; i < ids.Length; i++)
        {
            var place = layout.PlaceOf(start + i);
            (ids[i], places[i]) = (layout.Glyphs[start + i].Id, new SKPoint(place.X, -place.Y));
        }
    }

    private void DrawShape(SKCanvas canvas, SKPoint offset, SKPaint paint, Colour colour)
    {
        // The outlines of neighbours overlap, so they become transparent together.
        var fadesTogether = colour.A < 1 && _outlineWidth > 0;
        if (fadesTogether)
        {
            using var fade = new SKPaint { ColorF = Colour.White.WithAlpha(colour.A).ToSkia() };
            canvas.SaveLayer(fade);
            colour = colour.WithAlpha(1);
        }
        paint.Style = _outlineWidth > 0 ? SKPaintStyle.StrokeAndFill : SKPaintStyle.Fill;
        paint.StrokeWidth = _outlineWidth * 2;
        paint.StrokeJoin = SKStrokeJoin.Round;
        paint.ColorF = colour.ToSkia();
        foreach (var (glyphs, _) in _rows) canvas.DrawText(glyphs, offset.X, offset.Y, paint);
        if (fadesTogether) canvas.Restore();
    }
}
