using System.Globalization;

namespace Zorpa.ContentBuild;

/// <summary>Notes by name, as MIDI numbers: C4 is 60.</summary>
internal static class Pitch
{
    private const string Letters = "C D EF G A B";

    public static int Parse(string name)
    {
        var pitch = ParseClass(name, out var read);
        if (int.TryParse(name.AsSpan(read), CultureInfo.InvariantCulture, out var octave)) return pitch + 12 * (octave + 1);
        throw new FormatException($"\"{name}\" is no note; write a letter, # or b, and an octave, as in F#4.");
    }

    /// <summary>The letter with its sign alone, 0 for C up to 11 for B.</summary>
    public static int ParseClass(string name, out int read)
    {
        var letter = name.Length == 0 || name[0] == ' ' ? -1 : Letters.IndexOf(name[0]);
        if (letter < 0) throw new FormatException($"\"{name}\" doesn't begin with a note from C to B.");
        read = 1;
        if (name.Length > 1 && name[1] is ('#' or 'b')) letter += name[read++] == '#' ? 1 : -1;
        return letter;
    }
}
