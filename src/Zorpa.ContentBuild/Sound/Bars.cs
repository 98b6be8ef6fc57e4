/*
 * Sums decaying sine partials into one buffer, softens the onset, and leaves the ending to
 * Ringing.
 */
namespace Zorpa.ContentBuild;

/// <summary>Struck bars, combs and blocks: a few partials, each ringing on its own.</summary>
internal static class Bars
{
    public static double[] Strike(Layer layer, Stroke stroke)
    {
        if (layer.Partials is [] || layer.Partials.Any(partial => partial.Length != 3))
            throw new FormatException("A layer made as bar needs partials of three numbers.");
        // With Ring 1, a note at 1046.5 Hz gets 0.5, so its partials ring half as long as at
        // 523.25 Hz.
        var pitch = Math.Pow(523.25 / stroke.Frequency, layer.Ring);
        var sound = new double[Ringing.Length(layer, stroke, layer.Partials.Max(partial => partial[2]) * pitch)];
        foreach (var partial in layer.Partials) Add(sound, layer, stroke, partial[0], partial[1], partial[2] * pitch);
        // An attack of zero gives no samples here, so the division by it is never reached.
        for (var i = 0; i < Math.Min(sound.Length, Acoustics.Samples(layer.Attack / 1000)); i++)
            sound[i] *= Acoustics.Rise(i / (layer.Attack / 1000 * Acoustics.Rate));
        Ringing.End(sound, layer, stroke);
        return sound;
    }

    private static void Add(double[] sound, Layer layer, Stroke stroke, double ratio, double level, double ring)
    {
        var frequency = stroke.Frequency * ratio;
        // Higher partials lose more under a weak stroke: with Soft 0.5, ratio 4 has exponent 2, so
        // force 0.5 leaves 0.25. Ratios below 1 count as 1.
        var loud = Acoustics.Gain(level) * Acoustics.Softened(frequency)
            * Math.Pow(stroke.Force, 1 + layer.Soft * Math.Log2(Math.Max(ratio, 1)));
        if (loud == 0) return;

        // A pointer that turns and shrinks a little with every sample is far quicker than a sine.
        var turn = 2 * Math.PI * frequency / Acoustics.Rate;
        // After ring seconds, 10^-3 of the amplitude is left.
        var shrink = Math.Pow(10, -3 / (ring * Acoustics.Rate));
        var (c, s) = (shrink * Math.Cos(turn), shrink * Math.Sin(turn));
        var (x, y) = (loud, 0.0);
        for (var i = 0; i < sound.Length; i++)
        {
            sound[i] += y;
            (x, y) = (x * c - y * s, x * s + y * c);
        }
    }
}
