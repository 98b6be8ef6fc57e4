namespace Zorpa.ContentBuild.Sound;

/// <summary>A recipe for every note of one instrument.</summary>
internal sealed record Instrument
{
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
        var mix = new Mix();
        foreach (var layer in Layers) mix.Add(Make(layer, stroke, dice), layer.At, Acoustics.Gain(layer.Level));
        var sound = mix.ToArray();
        foreach (var peak in Body) Filter.Lift(sound, peak[0], peak[1], peak[2]);
        if (Low is { } low) Filter.KeepLow(sound, low);
        var gain = Acoustics.Gain(Gain);
        for (var i = 0; i < sound.Length; i++) sound[i] *= gain;
        return sound;
    }

    public static double[] Make(Layer layer, Stroke stroke, Dice dice, Friend? friend = null)
    {
        if (layer.Fixed is { } frequency) stroke = stroke with { Frequency = frequency };
        return layer.Make switch
        {
            "bar" => Bars.Strike(layer, stroke),
            "string" => PluckedString.Pluck(layer, stroke, dice),
            "tone" => Tones.Blow(layer, stroke),
            "noise" => Noises.Rustle(layer, stroke, dice),
            "voice" => Voices.Speak(layer, stroke, friend ?? throw new FormatException("Only effects with voices can speak."), dice),
            _ => throw new FormatException($"A layer can't be made as \"{layer.Make}\"; there are bar, string, tone, noise and voice."),
        };
    }
}
