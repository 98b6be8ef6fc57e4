using System.Globalization;
using System.Numerics;
using System.Text;
using HarfBuzzSharp;
using Buffer = HarfBuzzSharp.Buffer;

namespace Zorpa.Engine;

/// <summary>Turns a value into glyphs: finds a face for each letter and lets each face join and place its own.</summary>
internal sealed class TextShaper : IDisposable
{
    /// <summary>Letters that are set apart must not join.</summary>
    private static readonly Feature[] Apart = [Feature.Parse("-liga"), Feature.Parse("-clig")];

    private readonly Fonts _fonts = new();
    private readonly TextMarkup _markup = new();
    private readonly Buffer _buffer = new();
    private bool _areWordsMarked;

    /// <summary>Replaces what is in the list.</summary>
    public void Shape(Text text, List<TextGlyph> glyphs)
    {
        glyphs.Clear();
        _markup.Read(text.Value, text.IsPlain);
        var features = text.LetterSpacing == 0 ? [] : Apart;
        var letters = _markup.Letters;
        _areWordsMarked = TextBreaks.AreMarked(letters);
        Run run = default;
        for (int start = 0, end; start < letters.Length; start = end)
        {
            run = RunOf(letters, start, run);
            end = start;
            do end += StringInfo.GetNextTextElementLength(letters[end..]);
            while (end < letters.Length && run.Face is not null && RunOf(letters, end, run) == run);
            if (run.Face is not null) Shape(run, start, end - start, features, glyphs);
            else glyphs.Add(new TextGlyph(null, 0, start, 0, default, default, BreakBefore(start), null));
        }

        Run RunOf(ReadOnlySpan<char> letters, int at, Run before)
        {
            if (letters[at] == '\n') return default;
            Rune.DecodeFromUtf16(letters[at..], out var letter, out _);
            // Hints such as a break without a blank are not drawn, so no face has them.
            var drawn = Rune.GetUnicodeCategory(letter) == UnicodeCategory.Format ? ' ' : letter.Value;
            // Blanks and points look as in the words they follow.
            if (!Rune.IsLetterOrDigit(letter) && before.Face is not null && before.Face.Has(drawn)) return before;
            return new Run(_fonts.Find(drawn, text.UsedLanguage, text.IsBold, text.Face), TextBreaks.IsThai(letters[at]));
        }
    }

    public void Dispose()
    {
        _buffer.Dispose();
        _fonts.Dispose();
    }

    private void Shape(Run run, int start, int length, Feature[] features, List<TextGlyph> glyphs)
    {
        _buffer.ClearContents();
        _buffer.AddUtf16(_markup.Letters, start, length);
        _buffer.GuessSegmentProperties();
        if (run.IsThai) _buffer.Script = Script.Thai;
        var face = run.Face!;
        face.Shape(_buffer, features);

        var previous = -1;
        var places = _buffer.GetGlyphPositionSpan();
        foreach (var info in _buffer.GetGlyphInfoSpan())
        {
            var place = places[0];
            places = places[1..];
            var letter = (int)info.Cluster;
            glyphs.Add(new TextGlyph(
                face,
                (ushort)info.Codepoint,
                letter,
                place.XAdvance * face.Unit,
                new Vector2(place.XOffset, place.YOffset) * face.Unit,
                face.InkOf(info.Codepoint),
                letter == previous ? TextBreak.Never : BreakBefore(letter),
                _markup.ColourOf(letter)));
            previous = letter;
        }
    }

    private TextBreak BreakBefore(int letter)
    {
        if (letter == 0) return TextBreak.Never;
        var habit = TextBreaks.Before(_markup.Letters, letter);
        return _areWordsMarked && habit is TextBreak.Cluster or TextBreak.Syllable ? TextBreak.Letter : habit;
    }

    /// <summary>What letters must have in common to be shaped together. Without a face they are not drawn.</summary>
    private readonly record struct Run(FontFace? Face, bool IsThai);
}
