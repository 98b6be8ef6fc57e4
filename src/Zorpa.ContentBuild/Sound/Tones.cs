namespace Zorpa.ContentBuild.Sound;

/// <summary>Pipes, reeds, horns, bows, drums and boings: a stack of harmonics that can bend and shake.</summary>
internal static class Tones
{
    /// <summary>How much louder a tone with its two chorus voices is.</summary>
    private const double ChorusLoudness = 1.15;

    public static double[] Blow(Layer layer, Stroke stroke)
    {
        var envelope = new Envelope(layer, stroke);
        var sound = new double[Acoustics.Samples(envelope.Length)];
        Add(sound, layer, stroke, envelope, cents: 0, loud: 1, turned: false);
        if (layer.Chorus is { } chorus)
        {
            // Turned by a quarter, the side voices shimmer but do not beat.
            Add(sound, layer, stroke, envelope, chorus, 0.4, turned: true);
            Add(sound, layer, stroke, envelope, -chorus, 0.4, turned: true);
            for (var i = 0; i < sound.Length; i++) sound[i] /= ChorusLoudness;
        }
        if (layer.Tremolo is [var rate, var depth])
            for (var i = 0; i < sound.Length; i++)
                sound[i] *= 1 - depth * (0.5 - 0.5 * Math.Cos(2 * Math.PI * rate * i / Acoustics.Rate));
        Acoustics.FadeEnd(sound, 0.003);
        return sound;
    }

    private static void Add(
        double[] sound, Layer layer, Stroke stroke, Envelope envelope, double cents, double loud, bool turned)
    {
        var levels = layer.Harmonics.Select(Acoustics.Gain).ToArray();
        double phase = 0;
        for (var i = 0; i < sound.Length; i++)
        {
            var time = (double)i / Acoustics.Rate;
            var frequency = stroke.Frequency * Math.Pow(2, (cents + Bend(layer, time)) / 1200);
            var loudness = envelope.At(time);
            var bright = layer.Bright is { } more ? Math.Pow(loudness, more) : 1;
            phase += 2 * Math.PI * frequency / Acoustics.Rate;

            // Each harmonic follows from the two before it, so one sine and cosine serve them all.
            var (sin, cos) = Math.SinCos(phase);
            var (before, now) = turned ? (1.0, cos) : (0.0, sin);
            double sum = 0, weight = 1;
            for (var k = 0; k < levels.Length; k++)
            {
                sum += levels[k] * weight * Acoustics.Softened(frequency * (k + 1)) * now;
                (before, now) = (now, 2 * cos * now - before);
                weight *= bright;
            }
            sound[i] += loud * loudness * sum;
        }
    }

    private static double Bend(Layer layer, double time)
    {
        var cents = 100 * (layer.Bend?.At(time) ?? 0);
        if (layer.Vibrato is [var rate, var depth, var delay])
            cents += depth * Math.Clamp((time - delay) / 0.3, 0, 1) * Math.Sin(2 * Math.PI * rate * time);
        return cents;
    }
}
