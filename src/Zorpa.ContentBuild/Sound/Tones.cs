/*
 * Computes a sound sample by sample: Bend gives the pitch, the envelope the loudness, and the
 * choir sings the harmonics at the levels worked out from both. Tremolo and the closing fade are
 * laid over the finished samples.
 */
namespace Zorpa.ContentBuild;

/// <summary>Pipes, reeds, horns, bows, drums and boings: a stack of harmonics that can bend and shake.</summary>
internal static class Tones
{
    public static double[] Blow(Layer layer, Stroke stroke)
    {
        var envelope = new Envelope(layer, stroke);
        var choir = new Choir(layer.Chorus);
        var written = layer.Harmonics.Select(Acoustics.Gain).ToArray();
        var levels = new double[written.Length];
        var sound = new double[Acoustics.Samples(envelope.Length)];
        for (var i = 0; i < sound.Length; i++)
        {
            var time = (double)i / Acoustics.Rate;
            var frequency = stroke.Frequency * Math.Pow(2, Bend(layer, time) / 1200);
            var loudness = envelope.At(time);
            var bright = layer.Bright is { } more ? Math.Pow(loudness, more) : 1;
            for (var k = 0; k < levels.Length; k++)
            {
                levels[k] = loudness * written[k] * Acoustics.Softened(frequency * (k + 1));
                // Each harmonic gets one more factor of bright: at loudness 0.5 with Bright 1,
                // they are scaled by 0.5, 0.25, 0.125, so quiet moments sound duller.
                loudness *= bright;
            }
            sound[i] = choir.Sing(frequency, levels);
        }
        // The factor starts at 1 and dips to 1 - depth.
        if (layer.Tremolo is [var rate, var depth])
            for (var i = 0; i < sound.Length; i++)
                sound[i] *= 1 - depth * (0.5 - 0.5 * Math.Cos(2 * Math.PI * rate * i / Acoustics.Rate));
        Acoustics.FadeEnd(sound, 0.003);
        return sound;
    }

    /// <summary>In cents.</summary>
    private static double Bend(Layer layer, double time)
    {
        var cents = 100 * (layer.Bend?.At(time) ?? 0);
        // Vibrato grows from nothing over 0.3 seconds after the delay, so the pitch doesn't jump
        // when it sets in.
        if (layer.Vibrato is [var rate, var depth, var delay] && time > delay)
            cents += depth * Math.Min((time - delay) / 0.3, 1) * Math.Sin(2 * Math.PI * rate * time);
        return cents;
    }
}
