namespace Zorpa.ContentBuild;

/// <summary>The notes of a harmony, and how to count them upward from any place.</summary>
internal sealed class Chord
{
    private static readonly Dictionary<string, int[]> Kinds = new()
    {
        [""] = [0, 4, 7],
        ["m"] = [0, 3, 7],
        ["7"] = [0, 4, 7, 10],
        ["m7"] = [0, 3, 7, 10],
        ["maj7"] = [0, 4, 7, 11],
        ["6"] = [0, 4, 7, 9],
        ["m6"] = [0, 3, 7, 9],
        ["dim7"] = [0, 3, 6, 9],
        ["m7b5"] = [0, 3, 6, 10],
        ["sus4"] = [0, 5, 7],
        ["7sus4"] = [0, 5, 7, 10],
        ["add9"] = [0, 2, 4, 7],
        ["aug"] = [0, 4, 8],
    };

    private readonly bool[] _belongs = new bool[12];

    /// <summary>What follows a slash is only for the reader: the bass part is written out.</summary>
    public Chord(string name)
    {
        var root = Pitch.ParseClass(name, out var read);
        var kind = name[read..].Split('/')[0];
        if (!Kinds.TryGetValue(kind, out var notes))
            throw new FormatException($"\"{name}\" is no chord; after a root comes {string.Join(", ", Kinds.Keys.Skip(1))}.");
        foreach (var note in notes) _belongs[(root + note + 12) % 12] = true;
    }

    /// <summary>1 is the first chord note at the floor or above it, and so on through the octaves.</summary>
    public int Tone(int number, int floor) => Upward(floor).ElementAt(number - 1);

    public IEnumerable<int> Octave(int floor) => Upward(floor).TakeWhile(pitch => pitch < floor + 12);

    private IEnumerable<int> Upward(int floor)
    {
        for (var pitch = floor; ; pitch++)
            if (_belongs[pitch % 12]) yield return pitch;
    }
}
