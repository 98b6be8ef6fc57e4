/*
 * Checks how text is broken into lines, measured, fitted and drawn, with square letters that make
 * every width a count. The constructor writes the fonts into a folder of its own before it starts
 * a host there, and Dispose removes both after each case. Make builds a text in an area counted in
 * letters, and LinesOf turns the glyph ranges of its layout back into pieces of the value. Most
 * expected sizes are therefore whole multiples of Em.
 */
using System.Numerics;
using SkiaSharp;

namespace Zorpa.Engine.Tests;

/// <summary>All letters here are squares, one em wide with the air around them.</summary>
public sealed class TextTests : IDisposable
{
    private const float Em = 20;

    private readonly Folder _content = new(Directory.CreateTempSubdirectory("zorpa-").FullName);
    private readonly Host _host;

    public TextTests()
    {
        // Latin has only the signs from ! to ~, All adds those from U+0E01 on, and Broken is no
        // font at all. A letter like é is in neither of the first two, so looking for it leads to
        // Broken.
        _content.Write("fonts/Latin_400Regular.ttf", SquareFont.Make(('!', '~')));
        _content.Write("fonts/All_400Regular.ttf", SquareFont.Make(('!', '~'), ('\u0E01', '\uFFEE')));
        _content.Write("fonts/Broken_400Regular.ttf", "no font"u8);
        _content.Write("fonts/fonts.json", """
            {
              "en": ["Latin_400Regular.ttf", "All_400Regular.ttf", "Broken_400Regular.ttf"],
              "ja": ["All_400Regular.ttf"], "tw": ["All_400Regular.ttf"], "th": ["All_400Regular.ttf"], "ko": ["All_400Regular.ttf"]
            }
            """u8);
        _host = new Host(new HostSettings { ContentFolder = _content.Location, ScreenSize = new Vector2(100) });
        // Without a camera the tests that look at the picture would see nothing.
        new SceneObject("Camera").Add<Camera>().Size = 0.5f;
    }

    /// <summary>
    /// Blanks at the end of a line do not count: "four in a " has ten signs and fits into nine. A
    /// word is split only if it is wider than a whole line, like the twelve letters of
    /// "tremendously" in eight. The mark U+200B allows a break and takes no room, and Thai vowels
    /// and tones above a letter take none either, so the six signs of เกมนี้ fit into four.
    /// </summary>
    [Theory]
    [InlineData("en", "four in a group", 9, "four in a |group")]
    [InlineData("en", "a tremendously long word", 8, "a |tremendo|usly |long |word")]
    [InlineData("en", "back\u200Bpack", 6, "back\u200B|pack")]
    [InlineData("ko", "새로운 도전이 곧 와요", 6, "새로운 |도전이 곧 |와요")]
    [InlineData("ja", "「爆弾」ができるよ。まだ？", 9, "「爆弾」ができる|よ。まだ？")]
    [InlineData("ja", "あいう「えお」", 4, "あいう|「えお」")]
    [InlineData("ja", "ちょっとまって", 5, "ちょっと|まって")]
    [InlineData("ja", "つづけますか？", 6, "つづけま|すか？")] // Not the last two letters alone.
    [InlineData("ja", "はい。つづけますか", 5, "はい。つづ|けますか")]
    [InlineData("ja", "まちに\u200Bあたらしい\u200Bもの", 7, "まちに\u200B|あたらしい\u200Bもの")]
    [InlineData("tw", "所有挑戰都完成了。新的", 8, "所有挑戰都完成|了。新的")]
    [InlineData("th", "ภารกิจใหม่กำลังมา", 7, "ภารกิจ|ใหม่กำลัง|มา")]
    [InlineData("th", "เกมนี้ยาก", 4, "เกมนี้|ยาก")]
    [InlineData("th", "่กข", 9, "่กข")] // Players write what they like.
    public void Lines_end_where_readers_expect_it(string language, string value, int letters, string lines)
    {
        var text = Make(value, letters, 9);
        text.Language = language;
        Assert.Equal(lines, string.Join('|', LinesOf(text)));
    }

    /// <summary>
    /// Filling each line first would leave "now" alone. In the second row it would give ten and six
    /// letters; seven and nine are more even and still break only at the marks.
    /// </summary>
    [Theory]
    [InlineData("en", "leave the game now", 14, "leave the |game now")]
    [InlineData("ja", "おわりますか。\u200Bまちは\u200Bいつでも\u200Bここ", 13, "おわりますか。\u200B|まちは\u200Bいつでも\u200Bここ")]
    public void Balanced_lines_leave_no_word_alone_and_break_none(string language, string value, int letters, string lines)
    {
        var text = Make(value, letters, 9);
        (text.Language, text.IsBalanced) = (language, true);
        Assert.Equal(lines, string.Join('|', LinesOf(text)));
    }

    /// <summary>
    /// Blanks at the end do count here, unlike in line breaking. A typed backslash and n breaks the
    /// line like a real break. Tags with a known colour vanish, but "mud" is none, so all 20 signs
    /// stay. U+2060 inside a tag or a typed break turns it into plain signs and has no width
    /// itself.
    /// </summary>
    [Theory]
    [InlineData("", 0, 0)]
    [InlineData("ab cd  ", 7, 1)]
    [InlineData("one\\ntwo\r\nthree", 5, 3)]
    [InlineData("<color=#FF0000>a<color=yellow>b</color></color>c", 3, 1)]
    [InlineData("<color=mud>1</color>", 20, 1)]
    [InlineData("<\u2060color=red>\\\u2060n", 13, 1)]
    public void Preferred_sizes_count_what_is_seen(string value, int letters, int lines)
    {
        var text = Make(value);
        Assert.Equal(letters * Em, text.PreferredWidth, 0.01f);
        Assert.Equal(lines * Em * 1.3f, text.PreferredHeight, 0.01f);
    }

    [Fact]
    public void A_panel_grows_with_its_words_and_stays_when_they_can_not_be_set()
    {
        var errors = 0;
        _host.Log.Written += (_, _) => errors++;
        var text = Make("four in a group", 9, 1);
        text.Object.Add<FitContent>().Height = true;
        _host.Step();
        Assert.Equal(2 * Em * 1.3f, text.Object.Area!.Size.Y, 0.01f);

        text.Value = "é";
        _host.Step(5);
        // Five steps with the same unusable text write to the log once, and the height stays at
        // two lines.
        Assert.Equal((1, 2 * Em * 1.3f), (errors, text.Object.Area.Size.Y));
    }

    [Fact]
    public void A_letter_comes_from_the_first_face_that_has_it_and_no_further_one_is_opened()
    {
        var text = Make("aあ");
        // Broken stands third in the list, so this succeeds only if it is not opened while the
        // first two have the letters.
        Assert.Equal(2 * Em, text.PreferredWidth, 0.01f);
        Assert.NotSame(text.Layout.Glyphs[0].Face, text.Layout.Glyphs[1].Face);
        text.Value = "é";
        Assert.Contains("Broken", Assert.Throws<FileNotFoundException>(() => text.PreferredWidth).Message);
    }

    [Theory]
    [InlineData("All_400Regular.ttf", true)]
    [InlineData("Missing_400Regular.ttf", false)]
    public void A_text_can_have_a_face_of_its_own_if_there_is_one(string face, bool isThere)
    {
        var text = Make("aあ");
        text.Face = face;
        // All has both letters and gives one face. A missing face falls back to the list of the
        // language, where the letters come from two.
        Assert.Equal(isThere, text.Layout.Glyphs[0].Face == text.Layout.Glyphs[1].Face);
        (text.Face, text.Language) = ("Latin_400Regular.ttf", "ja");
        // The face of its own goes before the list: in Japanese both letters would otherwise come
        // from All.
        Assert.NotSame(text.Layout.Glyphs[0].Face, text.Layout.Glyphs[1].Face);
    }

    [Fact]
    public void What_does_not_fit_is_cut_by_whole_letters_and_lines_or_set_smaller()
    {
        var text = Make("abcdef\nghi\njkl", 4.5f, 2.4f);
        text.Wraps = false;
        text.Overflow = TextOverflow.Cut;
        // The last line needs only one em, so two lines take 1.3 + 1 = 2.3 of the 2.4 em there
        // are.
        Assert.Equal(["abcd", "ghi\n"], LinesOf(text));

        text.Overflow = TextOverflow.Shrink;
        Assert.Equal(3, text.Layout.Lines.Count);
        // Three lines take 2 * 1.3 + 1 = 3.6 em, so the height allows at most 20 * 2.4 / 3.6,
        // about 13.3.
        Assert.InRange(text.Layout.Size, Em * 0.6f, Em * 2.4f / 3.6f);
        text.MinSize = 15;
        Assert.Equal(15, text.Layout.Size);

        (text.Value, text.Wraps) = ("Go on", true);
        // This fits in full size once it wraps. "Going" alone is five letters wide in an area of
        // 4.5, so the text must shrink rather than split the word.
        Assert.Equal(Em, text.Layout.Size);
        text.Value = "Going on";
        Assert.Equal(["Going ", "on"], LinesOf(text));
    }

    [Fact]
    public void Letters_have_their_colours_and_hide_the_outline_also_when_faded_or_in_motion()
    {
        var text = Make("<color=#FF0000>a</color>b");
        (text.Colour, text.OutlineColour, text.OutlineWidth) = (new Colour(0, 0, 1), new Colour(0, 1, 0), 4);
        // The letters are centred near 40 and 60, and the outline fills the gap at 50. Green
        // shining through a faded letter would show in the first two checks.
        foreach (var (scale, opacity) in new[] { (1f, 1f), (1f, 0.5f), (1.1f, 1f), (1.2f, 0.5f), (1.2f, 1f) })
        {
            text.Transform.LocalScale = new Vector3(scale);
            text.Tint = Colour.White.WithAlpha(opacity);
            _host.Step();
            var picture = _host.Picture();
            Assert.Equal((opacity, 0, 0), Rounded(picture[40, 50]));
            Assert.Equal((0, 0, opacity), Rounded(picture[60, 50]));
            Assert.Equal((0, opacity, 0), Rounded(picture[50, 50]));
        }
    }

    [Fact]
    public void Standing_still_costs_no_memory()
    {
        var text = Make("<color=#FF0000>a</color>b", 4, 2);
        text.OutlineWidth = 2;
        using var surface = SKSurface.Create(new SKImageInfo(100, 100));
        using var easel = new Easel(card: null);
        // The first rounds fill what is kept between drawings, so that the measured one finds it
        // ready.
        for (var i = 0; i < 3; i++) DrawAll();

        var before = GC.GetAllocatedBytesForCurrentThread();
        DrawAll();
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
        // Makes sure that the measured drawing left something on the surface.
        Assert.NotEqual(0u, surface.PeekPixels().GetPixelColor(50, 50).Alpha);

        void DrawAll()
        {
            easel.Forget();
            _host.Painter.Sketch(100, 100, easel);
            easel.Paint(surface.Canvas);
        }
    }

    public void Dispose()
    {
        // The host goes first, because it works with the folder that is deleted next.
        _host.Dispose();
        Directory.Delete(_content.Location, recursive: true);
    }

    /// <summary>The area is counted in letters.</summary>
    private static Text Make(string value, float width = 0, float height = 0)
    {
        var thing = new SceneObject("text");
        if (width > 0) thing.Add<Area>().SizeDelta = new Vector2(width, height) * Em;
        var text = thing.Add<Text>();
        text.Size = Em;
        text.Value = value;
        return text;
    }

    private static IEnumerable<string> LinesOf(Text text)
    {
        var layout = text.Layout;
        return layout.Lines.Select(line => text.Value[LetterAt(line.Start)..LetterAt(line.End)]);

        // Line ends are glyph numbers, while the value is cut by letters. An end behind the last
        // glyph has no letter to look up and means the end of the value.
        int LetterAt(int glyph) => glyph < layout.Glyphs.Count ? layout.Glyphs[glyph].Letter : text.Value.Length;
    }

    private static (float R, float G, float B) Rounded(Colour colour) =>
        (MathF.Round(colour.R, 1), MathF.Round(colour.G, 1), MathF.Round(colour.B, 1));
}
