namespace Zorpa.ContentBuild;

/// <summary>
/// Harmonics of one pitch, in step with each other. With a chorus two more voices sing along, a little above and below;
/// turned by a quarter they shimmer but don't beat.
/// </summary>
internal sealed class Choir(double? cents)
{
    private const double SideVoice = 0.4, Fullness = 1.15;

    private readonly double _ratio = Math.Pow(2, (cents ?? 0) / 1200);
    private double _above, _below;

    /// <summary>Of the middle voice.</summary>
    public double Phase { get; private set; }

    /// <summary>The next sample.</summary>
    public double Sing(double frequency, ReadOnlySpan<double> levels)
    {
        var turn = 2 * Math.PI * frequency / Acoustics.Rate;
        Phase += turn;
        var (sin, cos) = Math.SinCos(Phase);
        var sound = Sum(levels, 0, sin, cos);
        if (cents is null) return sound;

        var above = Math.Cos(_above += turn * _ratio);
        var below = Math.Cos(_below += turn / _ratio);
        return (sound + SideVoice * (Sum(levels, 1, above, above) + Sum(levels, 1, below, below))) / Fullness;
    }

    /// <summary>Each harmonic follows from the two before it, so one sine and cosine serve them all.</summary>
    private static double Sum(ReadOnlySpan<double> levels, double before, double now, double cos)
    {
        double sum = 0;
        foreach (var level in levels)
        {
            sum += level * now;
            (before, now) = (now, 2 * cos * now - before);
        }
        return sum;
    }
}
