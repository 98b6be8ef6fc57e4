using System.Text.Json;

namespace Zorpa.ContentBuild.Sound;

/// <summary>Everything that is no music: the recipes of all effects, and how they are finished.</summary>
internal sealed class Effects
{
    private const double Ceiling = -3;

    public required string[] Ladder { get; init; }
    public required Dictionary<string, EffectGroup> Groups { get; init; }
    public required Dictionary<string, Friend> Voices { get; init; }

    [System.Text.Json.Serialization.JsonPropertyName("effects")]
    public required Dictionary<string, Effect> All { get; init; }

    public static Effects Read(string json) => JsonSerializer.Deserialize<Effects>(json, Orchestra.Json)!;

    /// <summary>All files that come out, by name: some effects make one for each rung of the ladder, or for each friend.</summary>
    public IEnumerable<Rendering> Renderings()
    {
        foreach (var (name, effect) in All)
        {
            if (effect.Steps is [var first, var last])
                for (var number = first; number <= last; number++) yield return new($"{name}_{number}", effect, number - first, number, null);
            else if (effect.Voices)
                foreach (var (friend, voice) in Voices) yield return new($"{name}_{friend}", effect, 0, 0, voice);
            else yield return new(name, effect, 0, 0, null);
        }
    }

    public double[] Play(Rendering rendering, Orchestra orchestra)
    {
        var (name, effect, _, number, friend) = rendering;
        var mix = new Mix();
        for (var i = 0; i < effect.Layers.Length; i++)
        {
            var layer = effect.Layers[i];
            if (layer.When is [var from, var to] && (number < from || number > to)) continue;
            Add(mix, layer, rendering, orchestra, $"{name} {i}", (friend?.Pace ?? 1) * layer.At);
        }

        var group = Groups[effect.Group];
        return effect.Loop is { } seconds
            ? FinishLoop(mix.ToArray(), Acoustics.Samples(seconds), effect.Room ?? group.Room, effect.Loud ?? group.Loud, orchestra)
            : Finish(mix.ToArray(), effect.Room ?? group.Room, effect.Loud ?? group.Loud, orchestra);
    }

    private void Add(Mix mix, Layer layer, Rendering rendering, Orchestra orchestra, string seed, double at)
    {
        var order = 0;
        foreach (var again in layer.Again ?? [0])
        {
            foreach (var note in layer.Run ?? [layer.Note])
            {
                var stroke = new Stroke(Acoustics.Frequency(Pitch(note, rendering)), layer.V, layer.For);
                var loud = Acoustics.Gain(layer.Level + order * layer.Fade);
                var start = at + again + order % (layer.Run?.Length ?? 1) * layer.Every;
                mix.Add(Make(layer, stroke, rendering.Friend, orchestra, new Dice($"{seed} {order}")), start, loud);
                order++;
            }
        }
    }

    private static double[] Make(Layer layer, Stroke stroke, Friend? friend, Orchestra orchestra, Dice dice)
    {
        if (layer.Play is null) return Instrument.Make(layer, stroke, dice, friend);
        var sound = orchestra.Find(layer.Play).Play(stroke, dice);
        if (layer.Choke is not { } choke) return sound;

        var length = Math.Min(sound.Length, Acoustics.Samples(stroke.Length + 1.1 * choke));
        for (var i = 0; i < length; i++) sound[i] *= Acoustics.Damped((double)i / Acoustics.Rate - stroke.Length, choke);
        sound = sound[..length];
        Acoustics.FadeEnd(sound, 0.01);
        return sound;
    }

    /// <summary>"step+2" is a rung of the ladder, counted from the one this rendering stands on.</summary>
    private int Pitch(string? note, Rendering rendering)
    {
        if (note is null) return Sound.Pitch.Parse(rendering.Friend?.Note ?? "A4");
        if (!note.StartsWith("step", StringComparison.Ordinal)) return Sound.Pitch.Parse(note);
        var rung = rendering.Rung + (note.Length > 4 ? int.Parse(note[4..], System.Globalization.CultureInfo.InvariantCulture) : 0);
        var octave = (int)Math.Floor((double)rung / Ladder.Length);
        return Sound.Pitch.Parse(Ladder[rung - octave * Ladder.Length]) + 12 * octave;
    }

    private static double[] Finish(double[] dry, double room, double loud, Orchestra orchestra)
    {
        var sound = new double[dry.Length + Acoustics.Samples(orchestra.Room.Last * 1.5)];
        dry.CopyTo(sound, 0);
        AddRoom(sound, room, orchestra);
        Filter.KeepHigh(sound, 70);
        Filter.KeepLow(sound, 9000);

        var silence = sound.Max(Math.Abs) * Acoustics.Gain(-54);
        var end = sound.Length;
        while (end > 1 && Math.Abs(sound[end - 1]) < silence) end--;
        sound = sound[..end];
        Acoustics.FadeEnd(sound, 0.02);
        Turn(sound, loud - Loudness.OfEffect(sound));
        return sound;
    }

    private static double[] FinishLoop(double[] dry, int length, double room, double loud, Orchestra orchestra)
    {
        var round = new double[length];
        for (var i = 0; i < dry.Length; i++) round[i % length] += dry[i];
        double[] sound = [.. round, .. round];
        AddRoom(sound, room, orchestra);
        Filter.KeepHigh(sound, 70);
        Filter.KeepLow(sound, 9000);
        sound = sound[length..];
        Turn(sound, loud - Loudness.OfMusic(sound));
        return sound;
    }

    private static void AddRoom(double[] sound, double room, Orchestra orchestra)
    {
        if (room == 0) return;
        double[] left = [.. sound.Select(sample => sample * room)], right = [.. left];
        orchestra.Room.Answer(left, right);
        for (var i = 0; i < sound.Length; i++) sound[i] += (left[i] + right[i]) / 2;
    }

    private static void Turn(double[] sound, double decibels)
    {
        var gain = Acoustics.Gain(decibels);
        for (var i = 0; i < sound.Length; i++) sound[i] *= gain;
        Limiter.Hold(Ceiling, sound);
    }
}

/// <summary>One file to make.</summary>
/// <param name="Rung">Where on the ladder it stands.</param>
/// <param name="Number">The number in its name, for layers that only some of them have.</param>
internal sealed record Rendering(string Name, Effect Effect, int Rung, int Number, Friend? Friend);
