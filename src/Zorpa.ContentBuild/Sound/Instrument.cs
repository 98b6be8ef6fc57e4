/*
 * Builds one note from layers. Play makes each layer with Make, adds them up at their own start
 * and level, then sends the sum through the body's resonances one after another and a last
 * low-pass. Make picks the maker by the layer's Make word; Effects calls it too, for layers that
 * borrow no instrument.
 */
using System.Text.Json.Serialization;

namespace Zorpa.ContentBuild;

/// <summary>A recipe for every note of one instrument.</summary>
[JsonUnmappedMemberHandling(JsonUnmappedMemberHandling.Disallow)]
internal sealed record Instrument
{
    /// <summary>For the reader.</summary>
    public string About { get; init; } = "";

    /// <summary>Set so that a middling note measures the same on all of them.</summary>
    public required double Gain { get; init; }

    public required Layer[] Layers { get; init; }

    /// <summary>Played for "x" in a score.</summary>
    public string Note { get; init; } = "C4";

    /// <summary>Resonances of the body: frequency, decibels, narrowness.</summary>
    public double[][] Body { get; init; } = [];

    public double? Low { get; init; }

    public double[] Play(Stroke stroke, Dice dice)
    {
        double[] sound = [];
        foreach (var layer in Layers)
        {
            // The layers draw from one Dice in turn, so adding or moving a noisy one changes the
            // noise of those after it. No friend is passed, so a voice layer in an instrument
            // throws.
            var part = Make(layer, stroke, dice);
            var (start, loud) = (Acoustics.Samples(layer.At), Acoustics.Gain(Gain + layer.Level));
            if (start + part.Length > sound.Length) Array.Resize(ref sound, start + part.Length);
            for (var i = 0; i < part.Length; i++) sound[start + i] += loud * part[i];
        }
        foreach (var peak in Body)
        {
            if (peak is not [var frequency, var decibels, var narrow])
                throw new FormatException("Each resonance of a body needs three numbers.");
            Filter.Lift(sound, frequency, decibels, narrow);
        }
        if (Low is { } low) Filter.KeepLow(sound, low);
        return sound;
    }

    public static double[] Make(Layer layer, Stroke stroke, Dice dice, Friend? friend = null)
    {
        // Replaces the note's frequency for this layer only, since "with" makes a copy.
        if (layer.Fixed is { } frequency) stroke = stroke with { Frequency = frequency };
        return layer.Make switch
        {
            "bar" => Bars.Strike(layer, stroke),
            "string" => PluckedString.Pluck(layer, stroke, dice),
            "tone" => Tones.Blow(layer, stroke),
            "noise" => Noises.Rustle(layer, stroke, dice),
            "voice" when friend is not null => Voices.Speak(layer, stroke, friend, dice),
            "voice" => throw new FormatException("Only effects with voices can speak."),
            _ => throw new FormatException($"\"{layer.Make}\" makes no layer; bar, string, tone, noise and voice do."),
        };
    }
}
