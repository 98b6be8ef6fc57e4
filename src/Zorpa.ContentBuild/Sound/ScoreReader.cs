/*
 * Builds a Score from text in a single pass, with the first word of each line deciding what is
 * read. One reader serves the whole text, so later lines lean on earlier ones: a part must be
 * declared before its rows, figures and sections before their use, and beats and steps before the
 * rows they measure. Rows and harmony go to the section begun last. Format errors and missing
 * words leave Read as a ContentException with the line's number.
 */
using System.Globalization;
using System.Text;

namespace Zorpa.ContentBuild;

/// <summary>Reads a score, one thing a line; content/sounds/README.md tells how it is written.</summary>
internal sealed class ScoreReader
{
    private static readonly Dictionary<string, double> Dynamics = new()
    {
        ["pp"] = 0.30,
        ["p"] = 0.42,
        ["mp"] = 0.55,
        ["mf"] = 0.68,
        ["f"] = 0.82,
        ["ff"] = 0.95,
    };

    private readonly Score _score;
    private Section? _section;
    /// <summary>
    /// Parts whose row lists still belong to the section named after "like". A part leaves the set
    /// with its first own line.
    /// </summary>
    private HashSet<string> _inherited = [];
    private int _line;

    private ScoreReader(string file) => _score = new Score(file);

    public static Score Read(SourceFile file)
    {
        var reader = new ScoreReader(file.Path);
        foreach (var line in Encoding.UTF8.GetString(file.Bytes).Split('\n'))
        {
            reader._line++;
            try
            {
                reader.ReadLine(WithoutRemark(line).Trim());
            }
            catch (FormatException error)
            {
                throw new ContentException(file.Path, reader._line, error.Message);
            }
            catch (IndexOutOfRangeException)
            {
                // Missing words show up as an index outside an array, such as words[1] for a lone
                // "tempo", or the bar before a "%" that comes first.
                throw new ContentException(file.Path, reader._line, "Something is missing in this line.");
            }
        }
        return reader._score;
    }

    /// <summary>
    /// Within a line, a remark needs a space on both sides of its strokes, so "a//b" stays whole.
    /// </summary>
    private static string WithoutRemark(string line) =>
        line.StartsWith("//", StringComparison.Ordinal) ? "" : line.Split(" // ")[0];

    private void ReadLine(string line)
    {
        if (line == "") return;
        var words = line.Split([' ', '\t'], StringSplitOptions.RemoveEmptyEntries);
        switch (words[0])
        {
            // Accepted here so that they don't reach ReadRow, which would take them for the name
            // of a part; nothing of them is kept.
            case "title" or "key": break;
            case "tempo": _score.Tempo = Number(words[1]); break;
            case "beats": _score.Beats = (int)Number(words[1]); break;
            case "steps": _score.Steps = (int)Number(words[1]); break;
            case "swing": _score.Swing = Number(words[1]); break;
            case "loud": _score.Loud = Number(words[1]); break;
            case "part": _score.Parts[words[1]] = ReadPart(words); break;
            // Only the first bar counts. Its length is checked where the figure is used, in
            // ReadSteps.
            case "figure": _score.Figures[words[1]] = Bars(line)[0]; break;
            case "section": StartSection(words); break;
            case "once": _score.Once = [.. words[1..].Select(FindSection)]; break;
            case "order": _score.Order = [.. words[1..].Select(FindSection)]; break;
            case "begin": _score.Begin = [.. words[1..].Select(FindSection)]; break;
            case "harmony": Here.Harmony = [.. Bars(line).Select(ReadChords)]; break;
            default: ReadRow(words, line); break;
        }
    }

    private Section Here => _section ?? throw new FormatException("This belongs into a section; begin one first.");

    private static Part ReadPart(string[] words)
    {
        var part = new Part(words[1], words[2]);
        foreach (var word in words[3..])
        {
            var (name, value) = (word.Split('=')[0], word.Split('=')[1]);
            part = name switch
            {
                "level" => part with { Level = Number(value) },
                "pan" => part with { Pan = Number(value) },
                "room" => part with { Room = Number(value) },
                "floor" => part with { Floor = Pitch.Parse(value) },
                "strum" => part with { Strum = Number(value) },
                "loose" => part with { Loose = Number(value) },
                _ => throw new FormatException($"A part has no \"{name}\"; it has level, pan, room, floor, strum and loose."),
            };
        }
        return part;
    }

    private void StartSection(string[] words)
    {
        var like = words is [_, _, "like", var other] ? FindSection(other) : new Section("", 0);
        // The dictionary is copied, but its lists are still those of the other section. ReadRow
        // must put a new list in place before it adds a row, or the other section would change
        // too.
        _section = new Section(words[1], _line) { Harmony = like.Harmony, Rows = like.Rows.ToDictionary() };
        _inherited = [.. like.Rows.Keys];
        _score.Sections[words[1]] = _section;
    }

    private Section FindSection(string name) => Find(_score.Sections, name, "section");

    /// <summary>A dash makes the chord before longer.</summary>
    private static Chord[] ReadChords(string[] names)
    {
        var chords = new List<Chord>();
        // "C - - G" gives C, C, C, G, so C lasts three quarters of the bar. The list starts empty
        // for each bar, so a dash can't reach back into the one before.
        foreach (var name in names) chords.Add(name == "-" && chords.Count > 0 ? chords[^1] : new Chord(name));
        return [.. chords];
    }

    private void ReadRow(string[] words, string line)
    {
        var part = words[0];
        if (!_score.Parts.ContainsKey(part))
            throw new FormatException($"\"{part}\" is neither a word of scores nor a part of this one.");
        // The first line for an inherited part replaces what was taken over, and further lines add
        // to it. If that first line says "off", the new list stays empty and the part plays
        // nothing.
        if (_inherited.Remove(part) || !Here.Rows.ContainsKey(part)) Here.Rows[part] = [];
        if (words[1] == "off") return;

        // "p>f" gives 0.42 and 0.82; a single word serves as both ends.
        var loud = words[1].Split('>').Select(word => Find(Dynamics, word, "loudness")).ToArray();
        var row = words[2].StartsWith('=') ? ReadLike(loud, words[2][1..]) : new Row(loud[0], loud[^1], ReadSteps(Bars(line)));
        Here.Rows[part].Add(row);
    }

    private static Row ReadLike(double[] loud, string other)
    {
        // "flute-12" splits into "flute" and -12, as the sign stays with the number. Whether that
        // part plays in this section is left for Sightreader to check, since its rows may come
        // further down.
        var sign = other.IndexOfAny(['+', '-']);
        return sign < 0
            ? new Row(loud[0], loud[^1], [], other)
            : new Row(loud[0], loud[^1], [], other[..sign], (int)Number(other[sign..]));
    }

    private Step[][] ReadSteps(string[][] bars)
    {
        var length = _score.Beats * _score.Steps;
        for (var i = 0; i < bars.Length; i++)
        {
            // The expanded bar is written back, so that "%" repeats what the bar before really
            // plays, even several times in a row.
            bars[i] = bars[i] switch
            {
                ["%"] => bars[i - 1],
                ["."] => [.. Enumerable.Repeat(".", length)],
                [['*', .. var figure]] => Find(_score.Figures, figure, "figure"),
                var bar => bar,
            };
            // With 4 beats of 2 steps a bar needs 8 tokens; figures and repeats go through the
            // same check.
            if (bars[i].Length != length)
                throw new FormatException($"{bars[i].Length} steps instead of {length} in \"{string.Join(' ', bars[i])}\".");
        }
        return [.. bars.Select(bar => bar.Select(Step.Parse).ToArray())];
    }

    /// <summary>What stands between the strokes, as tokens.</summary>
    private static string[][] Bars(string line) =>
        [.. line.Split('|')[1..]
            .Select(bar => bar.Split(' ', StringSplitOptions.RemoveEmptyEntries))
            .Where(bar => bar.Length > 0)];

    /// <summary>
    /// Text that is no number throws a FormatException, which Read turns into a message with the
    /// line.
    /// </summary>
    private static double Number(string text) => double.Parse(text, CultureInfo.InvariantCulture);

    private static T Find<T>(Dictionary<string, T> all, string name, string what) =>
        all.TryGetValue(name, out var found)
            ? found
            : throw new FormatException($"There is no {what} \"{name}\"; there are {string.Join(", ", all.Keys)}.");
}
