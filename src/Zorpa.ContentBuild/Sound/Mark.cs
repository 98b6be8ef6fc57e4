namespace Zorpa.ContentBuild;

/// <summary>One thing to play, as a score writes it.</summary>
/// <param name="Pitches">What it means over a chord, counted from a floor; null is the instrument's own note.</param>
/// <param name="Force">How much harder or softer than the notes around it.</param>
internal sealed record Mark(Func<Chord, int, IEnumerable<int>?> Pitches, bool IsShort, double Force)
{
    public static Mark Parse(string token) => new(
        Read(token.TrimEnd('\'', '!', '?')),
        token.Contains('\''),
        (token.Contains('!') ? 1.18 : 1) * (token.Contains('?') ? 0.75 : 1));

    private static Func<Chord, int, IEnumerable<int>?> Read(string plain)
    {
        switch (plain)
        {
            case "x": return (_, _) => null;
            case "/": return (chord, floor) => chord.Octave(floor);
            case "\\": return (chord, floor) => chord.Octave(floor).Reverse();
        }
        if (plain.Length > 0 && plain.All(letter => letter is >= '1' and <= '9'))
            return (chord, floor) => plain.Select(digit => chord.Tone(digit - '0', floor));
        var written = plain.Split('+').Select(Pitch.Parse).ToArray();
        return (_, _) => written;
    }
}
