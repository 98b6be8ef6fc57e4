using System.Globalization;

namespace Zorpa.ContentBuild.Sound;

/// <summary>Reads a score, one thing a line; content/sounds/README.md tells how it is written.</summary>
internal sealed class ScoreReader
{
    private static readonly Dictionary<string, double> Dynamics = new()
    {
        ["pp"] = 0.30, ["p"] = 0.42, ["mp"] = 0.55, ["mf"] = 0.68, ["f"] = 0.82, ["ff"] = 0.95,
    };

    private readonly Score _score = new();
    private Section? _section;
    private HashSet<string> _inherited = [];

    public static Score Read(string text, string file)
    {
        var reader = new ScoreReader();
        var lines = text.Split('\n');
        for (var i = 0; i < lines.Length; i++)
        {
            try
            {
                reader.ReadLine(WithoutRemark(lines[i]).Trim());
            }
            catch (Exception error) when (error is FormatException or KeyNotFoundException or IndexOutOfRangeException)
            {
                throw new Engine.ContentException(file, i + 1, error.Message);
            }
        }
        return reader._score;
    }

    private static string WithoutRemark(string line) =>
        line.StartsWith("//", StringComparison.Ordinal) ? "" : line.Split(" // ")[0];

    private void ReadLine(string line)
    {
        if (line == "") return;
        var words = line.Split([' ', '\t'], StringSplitOptions.RemoveEmptyEntries);
        switch (words[0])
        {
            case "title" or "key": break;
            case "tempo": _score.Tempo = Number(words[1]); break;
            case "beats": _score.Beats = (int)Number(words[1]); break;
            case "steps": _score.Steps = (int)Number(words[1]); break;
            case "swing": _score.Swing = Number(words[1]); break;
            case "loud": _score.Loud = Number(words[1]); break;
            case "shift": _score.Shift = Number(words[1]); break;
            case "part": _score.Parts[words[1]] = ReadPart(words); break;
            case "figure": _score.Figures[words[1]] = Bars(line)[0]; break;
            case "section": StartSection(words); break;
            case "once": _score.Once = words[1..]; break;
            case "order": _score.Order = words[1..]; break;
            case "harmony": Here.Harmony = [.. Bars(line).Select(bar => string.Join(' ', bar))]; break;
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
        var like = words.Length > 3 ? _score.Sections[words[3]] : new Section();
        _section = new Section { Harmony = like.Harmony, Rows = like.Rows.ToDictionary(row => row.Key, row => row.Value) };
        _inherited = [.. like.Rows.Keys];
        _score.Sections[words[1]] = _section;
    }

    private void ReadRow(string[] words, string line)
    {
        var part = words[0];
        if (!_score.Parts.ContainsKey(part)) throw new FormatException($"\"{part}\" is neither a word of scores nor a part of this one.");
        if (_inherited.Remove(part) || !Here.Rows.ContainsKey(part)) Here.Rows[part] = [];
        if (words[1] == "off") return;

        var loud = words[1].Split('>').Select(word => Dynamics[word]).ToArray();
        var row = words[2].StartsWith('=')
            ? Like(loud[0], loud[^1], words[2][1..])
            : new Row(loud[0], loud[^1], Written(Bars(line)));
        Here.Rows[part].Add(row);
    }

    private static Row Like(double from, double to, string other)
    {
        var sign = other.IndexOfAny(['+', '-']);
        return sign < 0
            ? new Row(from, to, [], other)
            : new Row(from, to, [], other[..sign], int.Parse(other.AsSpan(sign), NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture));
    }

    /// <summary>Puts figures and repeated bars in their places, so that every bar has all its tokens.</summary>
    private string[][] Written(string[][] bars)
    {
        var length = _score.Beats * _score.Steps;
        for (var i = 0; i < bars.Length; i++)
        {
            bars[i] = bars[i] switch
            {
                ["%"] => bars[i - 1],
                ["."] => [.. Enumerable.Repeat(".", length)],
                [['*', .. var figure]] => _score.Figures[figure],
                var bar => bar,
            };
            if (bars[i].Length != length)
                throw new FormatException($"Bar {i + 1} has {bars[i].Length} tokens instead of {length}: {string.Join(' ', bars[i])}");
        }
        return bars;
    }

    /// <summary>What stands between the strokes, as tokens.</summary>
    private static string[][] Bars(string line) =>
        [.. line.Split('|')[1..]
            .Select(bar => bar.Split(' ', StringSplitOptions.RemoveEmptyEntries))
            .Where(bar => bar.Length > 0)];

    private static double Number(string text) => double.Parse(text, CultureInfo.InvariantCulture);
}
