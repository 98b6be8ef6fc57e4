/*
 * Splits a sound into low, band and high parts, one sample at a time. Tune sets the coefficients,
 * Take feeds one sample, and the three properties then answer for that sample. _s1 and _s2 carry
 * the past from one Take to the next, so each sound needs its own filter, and a copy made midway
 * goes its own way, as this is a struct. The static helpers change the array they are given.
 */
namespace Zorpa.ContentBuild;

/// <summary>The one filter for everything: it answers low, band and high at the same time.</summary>
internal struct Filter
{
    public const double Plain = 0.7071;

    private double _k, _a1, _a2, _a3, _s1, _s2;
    private double _input, _band, _low;

    public Filter(double frequency, double narrow = Plain) => Tune(frequency, narrow);

    public readonly double Low => _low;
    /// <summary>
    /// Times _k, the band passes its own frequency at 1 whatever the narrowness, so Lift raises it
    /// there by just the decibels asked for.
    /// </summary>
    public readonly double Band => _k * _band;
    public readonly double High => _input - _k * _band - _low;

    /// <summary>Moves it while it runs; what it remembers stays.</summary>
    public void Tune(double frequency, double narrow)
    {
        // The tangent runs away at half the sample rate, so higher frequencies are held just below
        // it.
        var g = Math.Tan(Math.PI * Math.Min(frequency, Acoustics.Rate * 0.49) / Acoustics.Rate);
        _k = 1 / narrow;
        _a1 = 1 / (1 + g * (g + _k));
        _a2 = g * _a1;
        _a3 = g * _a2;
    }

    public void Take(double input)
    {
        var v3 = input - _s2;
        var v1 = _a1 * _s1 + _a2 * v3;
        var v2 = _s2 + _a2 * _s1 + _a3 * v3;
        _s1 = 2 * v1 - _s1;
        _s2 = 2 * v2 - _s2;
        (_input, _band, _low) = (input, v1, v2);
    }

    public static void KeepLow(double[] sound, double frequency)
    {
        var filter = new Filter(frequency);
        for (var i = 0; i < sound.Length; i++)
        {
            filter.Take(sound[i]);
            sound[i] = filter.Low;
        }
    }

    public static void KeepHigh(double[] sound, double frequency)
    {
        var filter = new Filter(frequency);
        for (var i = 0; i < sound.Length; i++)
        {
            filter.Take(sound[i]);
            sound[i] = filter.High;
        }
    }

    /// <summary>Lifts what lies round a frequency, as a wooden body does.</summary>
    public static void Lift(double[] sound, double frequency, double decibels, double narrow)
    {
        var filter = new Filter(frequency, narrow);
        var more = Acoustics.Gain(decibels) - 1;
        for (var i = 0; i < sound.Length; i++)
        {
            filter.Take(sound[i]);
            sound[i] += more * filter.Band;
        }
    }
}
