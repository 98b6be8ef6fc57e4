/*
 * Lays sections end to end and turns the steps of their parts into notes, timed in seconds from
 * the first beat. Read takes each section part by part, ReadPart matches bars to harmony, and
 * ReadBar keeps the latest mark in _held until a new mark, a rest or the part's end settles its
 * length. Release then adds the notes, so the list is ordered by section and part, not by time.
 */
namespace Zorpa.ContentBuild;

/// <summary>Turns what is written in a score into notes with times.</summary>
internal sealed class Sightreader(Score score)
{
    private readonly List<Note> _notes = [];
    private Held? _held;

    public static IReadOnlyList<Note> Read(Score score, IEnumerable<Section> sections)
    {
        var reader = new Sightreader(score);
        var first = 0;
        foreach (var section in sections)
        {
            foreach (var part in section.Rows.Keys) reader.ReadPart(section, score.Parts[part], first);
            // The harmony sets the section's length, so a part with fewer bars is silent for the
            // rest of it.
            first += section.Harmony.Length;
        }
        return reader._notes;
    }

    private void ReadPart(Section section, Part part, int first)
    {
        var number = 0;
        foreach (var row in section.Rows[part.Name])
        {
            var bars = Bars(section, part, row).ToArray();
            if (number + bars.Length > section.Harmony.Length)
                throw Fault(section, $"{part.Name} has more bars than the harmony.");
            for (var i = 0; i < bars.Length; i++, number++)
            {
                // Four bars from 0.42 to 0.82 get 0.42, 0.55, 0.69 and 0.82. A single bar takes
                // From, and Math.Max keeps it from dividing by zero.
                var force = row.From + (row.To - row.From) * i / Math.Max(1, bars.Length - 1);
                ReadBar(bars[i], section.Harmony[number], part, (first + number) * score.Beats, force);
            }
        }
        // Otherwise the note would still be held when the next part is read, and that part's
        // dashes would lengthen it.
        Release();
    }

    private IEnumerable<Bar> Bars(Section section, Part part, Row row)
    {
        if (row.Like is not { } like) return row.Bars.Select(steps => new Bar(steps, part.Floor, 0));
        if (!section.Rows.TryGetValue(like, out var rows))
            throw Fault(section, $"{part.Name} should play what {like} plays, but that plays nothing.");
        // Steps and Floor come from the other part, loudness from the row that refers to it.
        // Shifts add up along a chain of references.
        return rows.SelectMany(other => Bars(section, score.Parts[like], other))
            .Select(bar => bar with { Moved = bar.Moved + row.Moved });
    }

    private ContentException Fault(Section section, string problem) =>
        new(score.File, section.Line, $"In {section.Name}, {problem}");

    /// <param name="start">In beats.</param>
    private void ReadBar(Bar bar, Chord[] chords, Part part, double start, double force)
    {
        var length = 1.0 / score.Steps;
        for (var i = 0; i < bar.Steps.Length; i++, start += length)
        {
            if (bar.Steps[i].Marks is not { } marks)
            {
                if (_held is not null) _held = _held with { To = start + length };
                continue;
            }
            Release();
            var pulse = i == 0 ? 1 : i % score.Steps == 0 ? 0.95 : 0.88;
            for (var j = 0; j < marks.Length; j++)
            {
                Release();
                // Whole-number division shares out the bar: with 8 steps and 2 chords, steps 0 to
                // 3 get the first. When Pitches gives null, one null pitch stands for the
                // instrument's own note, and Moved doesn't apply.
                int?[] pitches = marks[j].Pitches(chords[i * chords.Length / bar.Steps.Length], bar.Floor) is { } found
                    ? [.. found.Select(pitch => pitch + bar.Moved)] : [null];
                var (from, to) = (start + j * length / marks.Length, start + (j + 1) * length / marks.Length);
                _held = new Held(part, pitches, marks[j].IsShort, force * pulse * marks[j].Force, from, to);
            }
        }
    }

    /// <summary>Writes down the notes that are held, now that it is known how long.</summary>
    private void Release()
    {
        if (_held is not var (part, pitches, isShort, loud, from, to)) return;
        _held = null;
        for (var i = 0; i < pitches.Length; i++)
        {
            var dice = new Dice($"{part.Name} {from} {i}");
            var start = score.Seconds(from);
            var length = (score.Seconds(to) - start) * (isShort ? 0.45 : 0.96);
            // The length is already settled, so strum and looseness shift a note without
            // shortening it. With Strum at 20, the third note of a chord comes 40 ms late.
            start += i * part.Strum / 1000 + dice.Next() * part.Loose / 1000;
            var force = loud * (i > 0 && part.Strum > 0 ? 0.94 : 1) * (1 + 0.05 * dice.Next());
            _notes.Add(new Note(part, _notes.Count, Math.Max(0, start), length, pitches[i], Math.Min(1, force)));
        }
    }

    /// <param name="Floor">From here chord tones are counted.</param>
    /// <param name="Moved">In semitones.</param>
    private readonly record struct Bar(Step[] Steps, int Floor, int Moved);

    /// <summary>What sounds while the next steps are read, from one place in beats to another.</summary>
    private sealed record Held(Part Part, int?[] Pitches, bool IsShort, double Force, double From, double To);
}
