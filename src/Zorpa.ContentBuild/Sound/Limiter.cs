namespace Zorpa.ContentBuild.Sound;

/// <summary>Keeps peaks below a ceiling by turning everything down in time. It should have almost nothing to do.</summary>
internal static class Limiter
{
    private const double Ahead = 0.004;

    public static void Hold(double ceiling, params double[][] sides)
    {
        var top = Acoustics.Gain(ceiling);
        var length = sides[0].Length;
        var window = Acoustics.Samples(Ahead);
        var wanted = new double[length];
        for (var i = 0; i < length; i++) wanted[i] = Math.Min(1, top / sides.Max(side => Math.Abs(side[i])));
        if (wanted.All(gain => gain == 1)) return;

        var back = 1 - Math.Exp(-1 / (0.12 * Acoustics.Rate));
        var recent = new Queue<double>(Enumerable.Repeat(1.0, window));
        double sum = window, gain = 1;
        for (var i = 0; i < length; i++)
        {
            var need = wanted.AsSpan(i, Math.Min(window, length - i)).Min();
            gain = need < gain ? need : Math.Min(need, gain + back * (1 - gain));
            recent.Enqueue(gain);
            sum += gain - recent.Dequeue();
            foreach (var side in sides) side[i] *= sum / window;
        }
    }

    private static double Min(this ReadOnlySpan<double> values)
    {
        var least = values[0];
        foreach (var value in values) least = Math.Min(least, value);
        return least;
    }

    private static double Min(this Span<double> values) => Min((ReadOnlySpan<double>)values);
}
