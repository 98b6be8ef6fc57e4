/*
 * Turns a stereo signal into its reverberation and overwrites both buffers with it. Answer first
 * has Enter delay and smear each side, then runs the two through eight delay lines that feed one
 * another, and filters the results last. The working memory is made anew in each call, so no tail
 * carries over into the next.
 */
using System.Text.Json.Serialization;

namespace Zorpa.ContentBuild;

/// <summary>The little room in which everything is played. Only its answer comes out.</summary>
[JsonUnmappedMemberHandling(JsonUnmappedMemberHandling.Disallow)]
internal sealed record Room
{
    /// <summary>
    /// Lines must hold at least this many lengths, as the loops index by it. The 0.25 in the
    /// feedback is 2 / 8 and depends on it too.
    /// </summary>
    private const int LineCount = 8;

    /// <summary>Seconds until a thousandth is left.</summary>
    public required double Last { get; init; }

    public required double Dull { get; init; }
    public required double Wait { get; init; }
    public required int[] Lines { get; init; }
    public required int[] BlurLeft { get; init; }
    public required int[] BlurRight { get; init; }
    public required double Blur { get; init; }
    public required double High { get; init; }
    public required double Low { get; init; }

    /// <summary>Puts the answer in the place of what was sent in.</summary>
    public void Answer(double[] left, double[] right)
    {
        Enter(left, BlurLeft);
        Enter(right, BlurRight);

        var lines = Lines.Select(length => new double[length]).ToArray();
        // A trip through a line takes length / Rate seconds, so the loss per trip adds up to a
        // thousandth after Last seconds, whatever the line's length.
        var fading = Lines.Select(length => Math.Pow(10, -3 * length / (Acoustics.Rate * Last))).ToArray();
        var places = new int[LineCount];
        var dulled = new double[LineCount];
        var y = new double[LineCount];
        for (var i = 0; i < left.Length; i++)
        {
            double sum = 0;
            for (var j = 0; j < LineCount; j++)
            {
                dulled[j] += (1 - Dull) * (lines[j][places[j]] - dulled[j]);
                sum += y[j] = dulled[j] * fading[j];
            }
            for (var j = 0; j < LineCount; j++)
            {
                // Taking a quarter of the sum from each of the eight values mixes them without
                // changing their total energy, so only fading and Dull make the sound die away.
                lines[j][places[j]] = (j % 2 == 0 ? left[i] : right[i]) + y[j] - 0.25 * sum;
                if (++places[j] == lines[j].Length) places[j] = 0;
            }
            left[i] = 0.5 * (y[0] - y[2] + y[4] - y[6]) + 0.35 * left[i];
            right[i] = 0.5 * (y[1] - y[3] + y[5] - y[7]) + 0.35 * right[i];
        }

        foreach (var side in (double[][])[left, right])
        {
            Filter.KeepHigh(side, High);
            Filter.KeepLow(side, Low);
        }
    }

    /// <summary>A little later and blurred, so that single knocks don't return as single knocks.</summary>
    private void Enter(double[] side, int[] blurs)
    {
        var wait = Math.Min(side.Length, Acoustics.Samples(Wait));
        side.AsSpan(..^wait).CopyTo(side.AsSpan(wait));
        side.AsSpan(0, wait).Clear();
        foreach (var length in blurs)
        {
            var memory = new double[length];
            var place = 0;
            for (var i = 0; i < side.Length; i++)
            {
                var old = memory[place];
                // An all-pass: with Blur at 0.5, a lone 1 comes out as 0.5, then 0.75, then
                // -0.375, each length samples apart.
                var value = side[i] - Blur * old;
                memory[place] = value;
                side[i] = old + Blur * value;
                if (++place == length) place = 0;
            }
        }
    }
}
