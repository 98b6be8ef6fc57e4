namespace Zorpa.ContentBuild;

/// <summary>Keeps peaks below a ceiling by turning everything down in time. It should have almost nothing to do.</summary>
internal static class Limiter
{
    private const double Ahead = 0.004, Back = 0.12;

    /// <param name="isLoop">The end is heard before the beginning, and the beginning after the end.</param>
    public static void Hold(double ceiling, bool isLoop, params double[][] sides)
    {
        var top = Acoustics.Gain(ceiling);
        var length = sides[0].Length;
        var window = Acoustics.Samples(Ahead);
        var needed = new double[length];
        Array.Fill(needed, 1);
        var isCalm = true;
        for (var i = 0; i < length; i++)
        {
            var peak = sides.Max(side => Math.Abs(side[i]));
            if (peak <= top) continue;
            isCalm = false;
            for (var j = i - window + 1; j <= i; j++)
                if (j >= 0 || isLoop) needed[(j + length) % length] = Math.Min(needed[(j + length) % length], top / peak);
        }
        if (isCalm) return;

        var back = 1 - Math.Exp(-1 / (Back * Acoustics.Rate));
        var recent = new Queue<double>(Enumerable.Repeat(1.0, window));
        double sum = window, gain = 1;
        for (var i = isLoop ? -length : 0; i < length; i++)
        {
            var need = needed[(i + length) % length];
            gain = need < gain ? need : Math.Min(need, gain + back * (1 - gain));
            recent.Enqueue(gain);
            sum += gain - recent.Dequeue();
            if (i < 0) continue;
            foreach (var side in sides) side[i] *= sum / window;
        }
    }
}
