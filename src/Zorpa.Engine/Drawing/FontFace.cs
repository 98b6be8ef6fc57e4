using HarfBuzzSharp;
using SkiaSharp;
using SkiaSharp.HarfBuzz;

namespace Zorpa.Engine;

/// <summary>
/// One face. Letters are looked up and shaped with one library and drawn with the other; both read the same mapped
/// file, so a face of many megabytes costs no more than the letters that are used.
/// </summary>
internal sealed class FontFace : IDisposable
{
    private readonly SKFont _pen;
    private readonly Blob _file;
    private readonly Face _face;
    private readonly Font _font;

    public FontFace(SKTypeface typeface)
    {
        _pen = new SKFont(typeface) { Subpixel = true, Hinting = SKFontHinting.None, Edging = SKFontEdging.Antialias };
        _file = typeface.OpenStream(out var index).ToHarfBuzzBlob();
        _face = new Face(_file, index);
        _font = new Font(_face);
        _font.SetFunctionsOpenType();
    }

    /// <summary>One unit of the face in ems.</summary>
    public float Unit => 1f / _face.UnitsPerEm;

    public bool Has(int letter) => _font.TryGetNominalGlyph(letter, out _);

    /// <summary>Turns the letters of a buffer into glyphs, in units of the face.</summary>
    public void Shape(HarfBuzzSharp.Buffer buffer, Feature[] features) => _font.Shape(buffer, features);

    /// <summary>What a glyph covers in ems, y up.</summary>
    public Bounds InkOf(uint glyph) => _font.TryGetGlyphExtents(glyph, out var ink)
        ? new Bounds(
            new(ink.XBearing * Unit, (ink.YBearing + ink.Height) * Unit),
            new((ink.XBearing + ink.Width) * Unit, ink.YBearing * Unit))
        : default;

    /// <summary>Draws glyphs in this size until the next one is asked for.</summary>
    public SKFont Pen(float size)
    {
        _pen.Size = size;
        return _pen;
    }

    public void Dispose()
    {
        _font.Dispose();
        _face.Dispose();
        _file.Dispose();
        _pen.Typeface!.Dispose();
        _pen.Dispose();
    }
}
