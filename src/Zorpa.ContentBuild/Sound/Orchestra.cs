using System.Text.Json.Serialization;

namespace Zorpa.ContentBuild;

/// <summary>All instruments and their room.</summary>
[JsonUnmappedMemberHandling(JsonUnmappedMemberHandling.Disallow)]
internal sealed record Orchestra
{
    /// <summary>So many renderings of one note, taken in turn, keep repeated noise from sounding like a machine.</summary>
    private const int Variants = 4;

    public required Room Room { get; init; }
    public required Dictionary<string, Instrument> Instruments { get; init; }

    public Instrument Find(string name) =>
        Instruments.GetValueOrDefault(name)
        ?? throw new FormatException($"There is no instrument \"{name}\"; there are {string.Join(", ", Instruments.Keys)}.");

    /// <param name="start">The sample at which the first beat falls.</param>
    public void Play(IReadOnlyList<Note> notes, Desk desk, int start = 0)
    {
        // One part after another, so that only its own notes are in memory.
        foreach (var part in notes.GroupBy(note => note.Part))
        {
            var tones = part.Select(ToneOf).Distinct().AsParallel().ToDictionary(tone => tone, Play);
            var loud = Acoustics.Gain(part.Key.Level);
            foreach (var note in part)
                desk.Add(tones[ToneOf(note)], start + Acoustics.Samples(note.Start), loud, part.Key.Pan, part.Key.Room);
        }
    }

    private Tone ToneOf(Note note) => new(
        note.Part.Instrument, note.Pitch ?? Pitch.Parse(Find(note.Part.Instrument).Note),
        (int)Math.Round(note.Force * 40), (int)Math.Round(note.Length * 100), note.Turn % Variants);

    private double[] Play(Tone tone)
    {
        var stroke = new Stroke(Acoustics.Frequency(tone.Pitch), tone.Force / 40.0, tone.Length / 100.0);
        return Find(tone.Instrument).Play(stroke, new Dice(tone.ToString()));
    }

    /// <summary>Notes of one tone sound the same, so it is played once.</summary>
    private readonly record struct Tone(string Instrument, int Pitch, int Force, int Length, int Variant);
}
