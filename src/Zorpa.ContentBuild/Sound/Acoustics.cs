namespace Zorpa.ContentBuild;

/// <summary>The small sums that every sound is made of.</summary>
internal static class Acoustics
{
    public const int Rate = Sound.Rate;

    /// <summary>Nothing sounds above this; partials fade towards it.</summary>
    private const double Ceiling = 9000;

    public static double Gain(double decibels) => Math.Pow(10, decibels / 20);

    /// <summary>Frequency of a MIDI number; 69 is the tuning fork.</summary>
    public static double Frequency(double note) => 440 * Math.Pow(2, (note - 69) / 12);

    public static double Rise(double share) => share <= 0 ? 0 : share >= 1 ? 1 : 0.5 - 0.5 * Math.Cos(Math.PI * share);

    public static double Fall(double share) => 1 - Rise(share);

    public static double Softened(double frequency) => Math.Clamp((Ceiling - frequency) / 3000, 0, 1);

    public static int Samples(double seconds) => (int)Math.Round(seconds * Rate);

    public static void Amplify(double[] sound, double gain)
    {
        for (var i = 0; i < sound.Length; i++) sound[i] *= gain;
    }

    /// <summary>Keeps what is finished below so many decibels.</summary>
    /// <param name="isLoop">The end is heard before the beginning, and the beginning after the end.</param>
    public static void Limit(double ceiling, bool isLoop, params double[][] sides)
    {
        var limiter = new Limiter(ceiling);
        var length = sides[0].Length;
        var gains = new double[length];
        for (var i = isLoop ? -length : 0; i < length + Limiter.Ahead; i++)
        {
            var gain = limiter.Next(i < length || isLoop ? sides.Max(side => Math.Abs(side[(i + length) % length])) : 0);
            if (i >= Limiter.Ahead) gains[i - Limiter.Ahead] = gain;
        }
        foreach (var side in sides)
            for (var i = 0; i < length; i++) side[i] *= gains[i];
    }

    /// <summary>Lets a sound end in silence instead of a click.</summary>
    public static void FadeEnd(double[] sound, double seconds)
    {
        var length = Math.Min(sound.Length, Samples(seconds));
        for (var i = 0; i < length; i++) sound[sound.Length - length + i] *= Fall((i + 1.0) / length);
    }

    /// <summary>A damper falls on it: after so many more seconds a thousandth is left.</summary>
    public static void Damp(double[] sound, double start, double letgo)
    {
        var fading = Math.Pow(10, -3 / (letgo * Rate));
        var left = 1.0;
        for (var i = Samples(start); i < sound.Length; i++) sound[i] *= left *= fading;
    }
}
