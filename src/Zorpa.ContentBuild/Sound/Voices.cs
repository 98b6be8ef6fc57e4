/*
 * Synthesises the voice layer of a sound, sample by sample. Speak works out how strong each
 * harmonic is at both ends of a stretch of samples, blends between the two and lets the choir sing
 * the result at the moment's frequency. Breath, envelope, low-pass and end fade then go over the
 * same array in that order, so breath swells and dies with the voice.
 */
namespace Zorpa.ContentBuild;

/// <summary>Friends without words: harmonics of one throat, shaped by a mouth.</summary>
internal static class Voices
{
    private const int Harmonics = 64;

    /// <summary>A mouth moves slowly, so its shape is worked out only so often.</summary>
    private const int Stretch = 64;

    /// <summary>
    /// Harmonics weaken evenly from Softer on and are silent from Highest on: at 7225 Hz half is
    /// left.
    /// </summary>
    private const double Highest = 8500, Softer = 5950;
    /// <summary>
    /// Through reads these by the same index as the mouth, so there must be one for each resonance.
    /// </summary>
    private static readonly double[] Widths = [110, 150, 220, 300];

    public static double[] Speak(Layer layer, Stroke stroke, Friend friend, Dice dice)
    {
        var vowels = layer.Vowels?.Stretched(friend.Pace) ?? throw new FormatException("A layer made as voice needs vowels.");
        var bend = layer.Bend?.Stretched(friend.Pace);
        var envelope = new Envelope(layer with { Shape = layer.Shape?.Stretched(friend.Pace) }, stroke);
        var sound = new double[Acoustics.Samples(envelope.Length)];

        var choir = new Choir(friend.Chorus);
        double[] shape = new double[Harmonics], next = new double[Harmonics], levels = new double[Harmonics];
        // The first pass of the loop swaps this into shape, so the sound starts with the mouth at
        // time 0.
        Shape(next, 0);
        for (var i = 0; i < sound.Length; i++)
        {
            if (i % Stretch == 0)
            {
                (shape, next) = (next, shape);
                Shape(next, (double)(i + Stretch) / Acoustics.Rate);
            }
            var count = 0;
            // What lies beyond Highest is 0 at both ends, so the first silent harmonic ends the
            // count: at a steady 200 Hz 42 are sung.
            for (; count < Harmonics && shape[count] + next[count] > 0; count++)
                levels[count] = shape[count] + (next[count] - shape[count]) * (i % Stretch) / Stretch;
            sound[i] = choir.Sing(Frequency((double)i / Acoustics.Rate), levels.AsSpan(0, count))
                * (1 - friend.Growl * (0.5 - 0.5 * Math.Cos(choir.Phase / 2)));
        }

        if (friend.Breath is { } breath) Breathe(sound, vowels, friend, Acoustics.Gain(breath), dice);
        for (var i = 0; i < sound.Length; i++) sound[i] *= envelope.At((double)i / Acoustics.Rate);
        if (friend.Low is { } low) Filter.KeepLow(sound, low);
        Acoustics.FadeEnd(sound, 0.003);
        return sound;

        double Frequency(double time)
        {
            // Bend counts in semitones, depth in cents. The wobble grows from nothing at 0.08 s to
            // its full depth at 0.23 s.
            var cents = 100 * (bend?.At(time) ?? 0);
            if (friend.Wobble is [var rate, var depth])
                cents += depth * Math.Clamp((time - 0.08) / 0.15, 0, 1) * Math.Sin(2 * Math.PI * rate * time);
            return stroke.Frequency * Math.Pow(2, cents / 1200);
        }

        void Shape(double[] into, double time)
        {
            var mouth = vowels.At(time, friend.Size);
            var frequency = Frequency(time);
            double power = 0;
            for (var k = 1; k <= Harmonics; k++)
            {
                var level = k * frequency < Highest ? Math.Pow(k, -friend.Tilt) * Through(mouth, k * frequency, friend.Size) : 0;
                power += level * level;
                into[k - 1] = level;
            }
            // Brings the sum of the squares to 1, so the power stays the same whatever the vowel
            // and pitch.
            Acoustics.Amplify(into, 1 / Math.Sqrt(power));
        }
    }

    /// <summary>What the four resonances of a mouth leave of a frequency.</summary>
    private static double Through(double[] mouth, double frequency, double size)
    {
        var level = frequency > Softer ? (Highest - frequency) / (Highest - Softer) : 1;
        for (var j = 0; j < mouth.Length; j++)
        {
            var ratio = frequency / mouth[j];
            var away = 1 - ratio * ratio;
            // The mouth already contains size, so it cancels out at the peak: 800 Hz with a width
            // of 110 gives about 7.3 for any size.
            var wide = ratio * Widths[j] * size / mouth[j];
            level /= Math.Sqrt(away * away + wide * wide);
        }
        return level;
    }

    private static void Breathe(double[] sound, Vowels vowels, Friend friend, double level, Dice dice)
    {
        var filter = new Filter();
        for (var i = 0; i < sound.Length; i++)
        {
            if (i % Stretch == 0) filter.Tune(vowels.At((double)i / Acoustics.Rate, friend.Size)[1], 1.2);
            filter.Take(dice.Next());
            sound[i] += level * filter.Band;
        }
    }
}
