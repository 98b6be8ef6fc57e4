/*
 * Measures loudness in overlapping windows of 0.4 s, after two filters that weigh frequencies as
 * the ear does. Windows yields one value per window; OfMusic averages them without the quiet ones,
 * while OfEffect takes the highest. The sides must be equally long.
 */
namespace Zorpa.ContentBuild;

/// <summary>Loudness as broadcasters measure it: what ears hear well counts more.</summary>
internal static class Loudness
{
    private const double Window = 0.4, Silence = -70;

    /// <summary>Mean over the piece, without its pauses. One side alone counts as both.</summary>
    public static double OfMusic(params double[][] sides)
    {
        var windows = Windows(sides, 0.1).Where(loudness => loudness > Silence).ToArray();
        if (windows.Length == 0) return double.NegativeInfinity;
        var mean = Mean(windows);
        // Drops passages more than 10 dB below the first mean: of -20, -20 and -40 that mean is
        // about -21.7, so -40 goes and -20 remains.
        return Mean([.. windows.Where(loudness => loudness > mean - 10)]);
    }

    /// <summary>The loudest moment.</summary>
    public static double OfEffect(double[] sound)
    {
        // Silence on both sides lets a sound shorter than a window still fill one.
        var silence = new double[Acoustics.Samples(Window)];
        return Windows([[.. silence, .. sound, .. silence]], 0.01).Max();
    }

    private static double Mean(double[] windows) => Decibels(windows.Average(loudness => Math.Pow(10, (loudness + 0.691) / 10)));

    /// <summary>
    /// The tiny addend keeps the logarithm finite for silence.
    /// </summary>
    private static double Decibels(double power) => -0.691 + 10 * Math.Log10(power + 1e-30);

    private static IEnumerable<double> Windows(double[][] sides, double every)
    {
        // Running sums make every window one subtraction.
        var length = sides[0].Length;
        var sums = new double[length + 1];
        foreach (var side in sides)
        {
            // The filters remember, so each side gets fresh ones. Their numbers hold for one
            // sample rate only.
            Weighting shelf = new(1.5308412300, -2.6509799952, 1.1690790799, -1.6636551132, 0.7125954281);
            Weighting high = new(1, -2, 1, -1.9891696736, 0.9891990358);
            double sum = 0;
            for (var i = 0; i < length; i++)
            {
                var heard = high.Take(shelf.Take(side[i]));
                sum += heard * heard;
                // Adds this side's running power to the others', so sums[n] is the total of the
                // first n samples.
                sums[i + 1] += sum;
            }
        }
        var window = Acoustics.Samples(Window);
        var counts = sides.Length == 1 ? 2 : 1;
        for (var start = 0; start + window <= length; start += Acoustics.Samples(every))
            yield return Decibels(counts * (sums[start + window] - sums[start]) / window);
    }

    private struct Weighting(double b0, double b1, double b2, double a1, double a2)
    {
        private double _x1, _x2, _y1, _y2;

        public double Take(double x)
        {
            var y = b0 * x + b1 * _x1 + b2 * _x2 - a1 * _y1 - a2 * _y2;
            (_x2, _x1, _y2, _y1) = (_x1, x, _y1, y);
            return y;
        }
    }
}
