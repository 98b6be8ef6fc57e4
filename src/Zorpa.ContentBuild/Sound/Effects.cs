/*
 * Turns the effect recipes into finished mono recordings. Versions spreads each recipe into
 * numbered, voiced or single versions, and Play makes one of them: Strokes works out the sound,
 * start and loudness of each note, a Desk adds them up with the room, and the result is trimmed,
 * brought to its loudness and limited. Dice are seeded with the version's name, the layer's place
 * and the stroke's, so renaming an effect or moving a layer changes its noise.
 */
using System.Globalization;
using System.Text.Json.Serialization;

namespace Zorpa.ContentBuild;

/// <summary>Everything that is no music: the recipes of all effects, and how they are played.</summary>
[JsonUnmappedMemberHandling(JsonUnmappedMemberHandling.Disallow)]
internal sealed record Effects
{
    private const double Ceiling = -8, Lowest = 70, Silence = -54;

    /// <summary>The notes that fit any music, upward; after the last it goes on an octave higher.</summary>
    public required string[] Ladder { get; init; }

    public required Dictionary<string, EffectGroup> Groups { get; init; }
    public required Dictionary<string, Friend> Voices { get; init; }

    [JsonPropertyName("effects")]
    public required Dictionary<string, Effect> Recipes { get; init; }

    public IEnumerable<EffectVersion> Versions() => Recipes.SelectMany(recipe => Versions(recipe.Key, recipe.Value));

    public EffectGroup GroupOf(Effect effect) =>
        Groups.GetValueOrDefault(effect.Group)
        ?? throw new FormatException($"There is no group \"{effect.Group}\"; there are {string.Join(", ", Groups.Keys)}.");

    public Recording Play(EffectVersion version, Orchestra orchestra)
    {
        var (effect, group) = (version.Effect, GroupOf(version.Effect));
        // Strokes is lazy and read twice below; without the array every sound would be made twice.
        var strokes = Strokes(version, orchestra).ToArray();
        var isLoop = effect.Loop is not null;
        // At least one layer must apply to this version, since Max throws on none. The extra time
        // lets the room ring out.
        var end = strokes.Max(stroke => stroke.Start + stroke.Sound.Length) + Acoustics.Samples(1.5 * orchestra.Room.Last);

        var desk = new Desk(effect.Loop is { } seconds ? Acoustics.Samples(seconds) : end, isLoop);
        foreach (var (sound, start, loud) in strokes) desk.Add(sound, start, loud, pan: 0, effect.Room ?? group.Room);
        var mixed = desk.Mix(orchestra.Room, Lowest);
        double[] mono = [.. mixed[0].Zip(mixed[1], (left, right) => (left + right) / 2)];
        if (!isLoop) mono = Cut(mono);

        // Measured after the cut and before the limiter: a target of -20 against a measured -26
        // turns it up by 6 dB.
        var loudness = isLoop ? Loudness.OfMusic(mono) : Loudness.OfEffect(mono);
        Acoustics.Amplify(mono, Acoustics.Gain((effect.Loud ?? group.Loud) - loudness));
        Acoustics.Limit(Ceiling, isLoop, mono);
        return new Recording([mono], isLoop ? 0 : null);
    }

    private IEnumerable<EffectVersion> Versions(string name, Effect effect)
    {
        // Steps of [3, 5] make name_3 to name_5 on rungs 0 to 2, and win over Voices.
        if (effect.Steps is [var first, var last])
            return Enumerable.Range(first, last - first + 1)
                .Select(number => new EffectVersion($"{name}_{number}", name, effect, number - first, number));
        return effect.Voices
            ? Voices.Select(friend => new EffectVersion($"{name}_{friend.Key}", name, effect, Friend: friend.Value))
            : [new EffectVersion(name, name, effect)];
    }

    private IEnumerable<(double[] Sound, int Start, double Loud)> Strokes(EffectVersion version, Orchestra orchestra)
    {
        foreach (var (number, layer) in version.Effect.Layers.Index())
        {
            if (layer.When is [var from, var to] && (version.Number < from || version.Number > to)) continue;
            // Runs on through all repeats, so Fade adds up: at -3, two notes played twice get 0,
            // -3, -6 and -9 dB.
            var order = 0;
            string[] notes = layer.Run ?? [layer.Note ?? version.Friend?.Note ?? "A4"];
            foreach (var again in layer.Again ?? [0])
            {
                foreach (var (place, note) in notes.Index())
                {
                    var stroke = new Stroke(Acoustics.Frequency(PitchOf(note, version)), layer.V, layer.For);
                    var sound = Play(layer, stroke, version.Friend, orchestra, new Dice($"{version.Name} {number} {order}"));
                    // A friend's pace stretches only the layer's own delay: pace 1.5, At 0.2,
                    // again 1 and place 2 at Every 0.1 give 0.3 + 1 + 0.2 = 1.5 s.
                    var start = (version.Friend?.Pace ?? 1) * layer.At + again + place * layer.Every;
                    yield return (sound, Acoustics.Samples(start), Acoustics.Gain(layer.Level + order++ * layer.Fade));
                }
            }
        }
    }

    private static double[] Play(Layer layer, Stroke stroke, Friend? friend, Orchestra orchestra, Dice dice)
    {
        if (layer.Play is null) return Instrument.Make(layer, stroke, dice, friend);
        var sound = orchestra.Find(layer.Play).Play(stroke, dice);
        if (layer.Choke is not { } choke) return sound;

        sound = sound[..Math.Min(sound.Length, Acoustics.Samples(stroke.Length + 1.1 * choke))];
        Acoustics.Damp(sound, stroke.Length, choke);
        Acoustics.FadeEnd(sound, 0.01);
        return sound;
    }

    /// <summary>"step+2" is a rung of the ladder, counted from the one this version stands on.</summary>
    private int PitchOf(string note, EffectVersion version)
    {
        if (!note.StartsWith("step", StringComparison.Ordinal)) return Pitch.Parse(note);
        var rung = version.Rung;
        if (note != "step") rung += int.Parse(note.AsSpan("step".Length), CultureInfo.InvariantCulture);
        // Rounds down, so rungs below the ladder work too: of five, rung 7 is index 2 an octave
        // up, and rung -1 is index 4 an octave down.
        var octave = (int)Math.Floor((double)rung / Ladder.Length);
        return Pitch.Parse(Ladder[rung - octave * Ladder.Length]) + 12 * octave;
    }

    /// <summary>Cuts off what nobody hears any more.</summary>
    private static double[] Cut(double[] sound)
    {
        var silence = sound.Max(Math.Abs) * Acoustics.Gain(Silence);
        // FindLastIndex gives -1 when nothing is louder than the threshold, as in pure silence,
        // and the cut is then empty.
        var cut = sound[..(Array.FindLastIndex(sound, sample => Math.Abs(sample) > silence) + 1)];
        Acoustics.FadeEnd(cut, 0.02);
        return cut;
    }
}
