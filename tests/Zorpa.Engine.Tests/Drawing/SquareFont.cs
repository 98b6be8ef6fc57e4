using System.Text;

namespace Zorpa.Engine.Tests;

/// <summary>
/// Makes fonts whose letters are all squares, one em wide with the air around them, so that a test can count
/// letters instead of measuring them.
/// </summary>
internal static class SquareFont
{
    private const int Em = 1000;

    /// <summary>A font that has the blank, the letters of some ranges, and nothing else.</summary>
    public static byte[] Make(params (char First, char Last)[] letters)
    {
        (string Name, byte[] Content)[] tables =
        [
            ("cmap", [.. Words(0, 1, 3, 10, 0, 12), .. LettersToGlyphs(letters)]),
            ("glyf", [.. Words(1, 100, 0, 900, 800, 3, 0), 1, 1, 1, 1, .. Words(100, 800, 0, -800, 0, 0, 800, 0)]),
            ("head", Words(1, 0, 1, 0, 0, 0, 0x5F0F, 0x3CF5, 0, Em, 0, 0, 0, 0, 0, 0, 0, 0, 100, 0, 900, 800, 0, 8, 2, 0, 0)),
            ("hhea", Words(1, 0, 800, -200, 0, Em, 0, 0, 900, 1, 0, 0, 0, 0, 0, 0, 0, 1)),
            ("hmtx", Words(Em, 0, 0, 100)),
            ("loca", Words(0, 0, 0, 17)),
            ("maxp", Words(1, 0, 3, 4, 1, 0, 0, 1, 0, 0, 0, 0, 0, 0, 0, 0)),
        ];
        List<byte> font = [.. Words(1, 0, tables.Length, 64, 2, 48)];
        var place = font.Count + 16 * tables.Length;
        foreach (var (name, content) in tables)
        {
            font.AddRange([.. Encoding.ASCII.GetBytes(name), .. Words(0, 0, 0, place, 0, content.Length)]);
            place += Padded(content).Length;
        }
        foreach (var (_, content) in tables) font.AddRange(Padded(content));
        return [.. font];
    }

    /// <summary>Glyph 1 is empty, glyph 2 the square.</summary>
    private static byte[] LettersToGlyphs((char First, char Last)[] letters)
    {
        byte[] groups = [.. Words(0, ' ', 0, ' ', 0, 1), .. letters.SelectMany(range => Words(0, range.First, 0, range.Last, 0, 2))];
        return [.. Words(13, 0, 0, 16 + groups.Length, 0, 0, 0, groups.Length / 12), .. groups];
    }

    private static byte[] Padded(byte[] content) => [.. content, .. new byte[-content.Length & 3]];

    private static byte[] Words(params int[] words) => [.. words.SelectMany(word => new[] { (byte)(word >> 8), (byte)word })];
}
