namespace Zorpa.ContentBuild.Sound;

/// <summary>Turns the tokens of a score into notes with times.</summary>
internal sealed class Sightreader(Score score)
{
    private readonly List<Note> _notes = [];

    public static List<Note> Read(Score score, string[] sections)
    {
        var reader = new Sightreader(score);
        var bar = 0;
        foreach (var name in sections)
        {
            var section = score.Sections[name];
            foreach (var part in section.Rows.Keys) reader.ReadPart(section, score.Parts[part], bar);
            bar += section.Harmony.Length;
        }
        return reader._notes;
    }

    public static int Bars(Score score, string[] sections) => sections.Sum(name => score.Sections[name].Harmony.Length);

    private void ReadPart(Section section, Part part, int firstBar)
    {
        var held = new Held();
        foreach (var (bars, row, moved) in Rows(section, part.Name))
        {
            for (var i = 0; i < bars.Length; i++)
            {
                var force = bars.Length == 1 ? row.From : row.From + (row.To - row.From) * i / (bars.Length - 1);
                ReadBar(bars[i], section.Harmony[held.Bar], part, firstBar + held.Bar, force, moved, held);
                held.Bar++;
            }
        }
        Release(held);
    }

    /// <summary>The rows of a part, with the bars of another where it plays what that one plays.</summary>
    private static IEnumerable<(string[][] Bars, Row Row, int Moved)> Rows(Section section, string part)
    {
        foreach (var row in section.Rows[part])
        {
            if (row.Like is null) yield return (row.Bars, row, 0);
            else
                yield return ([.. Rows(section, row.Like).SelectMany(other => other.Bars)], row, row.Moved);
        }
    }

    private void ReadBar(string[] tokens, string harmony, Part part, int bar, double force, int moved, Held held)
    {
        var chords = Chords(harmony);
        for (var i = 0; i < tokens.Length; i++)
        {
            var start = bar * score.Beats + (double)i / score.Steps;
            if (tokens[i] == "-")
            {
                held.End = start + 1.0 / score.Steps;
                continue;
            }
            Release(held);
            if (tokens[i] == ".") continue;

            var pulse = i == 0 ? 1 : i % score.Steps == 0 ? 0.95 : 0.88;
            var inside = tokens[i].Split(',');
            for (var j = 0; j < inside.Length; j++)
            {
                Release(held);
                var step = 1.0 / score.Steps / inside.Length;
                held.Take(part, inside[j], Pitches(inside[j], chords[i * chords.Length / tokens.Length], part, moved), force * pulse);
                (held.Start, held.End) = (start + j * step, start + (j + 1) * step);
            }
        }
    }

    /// <summary>Chords in one bar share it evenly; a dash makes the one before longer.</summary>
    private static Chord[] Chords(string harmony)
    {
        var names = harmony.Split(' ');
        for (var i = 1; i < names.Length; i++)
            if (names[i] == "-") names[i] = names[i - 1];
        return [.. names.Select(name => new Chord(name))];
    }

    private static int?[] Pitches(string token, Chord chord, Part part, int moved)
    {
        var plain = token.TrimEnd('\'', '!', '?');
        if (plain == "x") return [null];
        if (plain == "/") return [.. chord.Octave(part.Floor).Select(pitch => (int?)pitch + moved)];
        if (plain == "\\") return [.. chord.Octave(part.Floor).Reverse().Select(pitch => (int?)pitch + moved)];
        if (char.IsDigit(plain[0])) return [.. plain.Select(digit => (int?)chord.Tone(digit - '0', part.Floor) + moved)];
        return [.. plain.Split('+').Select(note => (int?)Pitch.Parse(note) + moved)];
    }

    /// <summary>Writes down the notes that are held, now that it is known how long.</summary>
    private void Release(Held held)
    {
        if (held.Part is not { } part) return;
        held.Part = null;
        for (var i = 0; i < held.Pitches.Length; i++)
        {
            var dice = new Dice($"{part.Name} {held.Start} {i}");
            var start = score.Seconds(held.Start);
            var length = (score.Seconds(held.End) - start) * (held.IsShort ? 0.45 : 0.96);
            start += i * part.Strum / 1000 + dice.Next() * part.Loose / 1000;
            var force = held.Force * (i > 0 && part.Strum > 0 ? 0.94 : 1) * (1 + 0.05 * dice.Next());
            _notes.Add(new Note(part, Math.Max(0, start), length, held.Pitches[i], Math.Min(1, force)));
        }
    }

    /// <summary>What sounds while the next tokens are read.</summary>
    private sealed class Held
    {
        public int Bar;
        public Part? Part;
        public int?[] Pitches = [];
        public double Start, End, Force;
        public bool IsShort;

        public void Take(Part part, string token, int?[] pitches, double force)
        {
            (Part, Pitches) = (part, pitches);
            IsShort = token.Contains('\'');
            Force = force * (token.Contains('!') ? 1.18 : 1) * (token.Contains('?') ? 0.75 : 1);
        }
    }
}
