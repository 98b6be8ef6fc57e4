namespace Zorpa.ContentBuild.Sound;

/// <summary>Struck bars, combs and blocks: a few partials, each ringing on its own.</summary>
internal static class Bars
{
    public static double[] Strike(Layer layer, Stroke stroke)
    {
        var pitch = Math.Pow(523.25 / stroke.Frequency, layer.Ring);
        var length = 1.1 * layer.Partials.Max(partial => partial[2]) * pitch;
        if (layer.Letgo is { } letgo) length = Math.Min(length, stroke.Length + 1.1 * letgo);

        var sound = new double[Acoustics.Samples(length + 0.01)];
        foreach (var partial in layer.Partials) Add(sound, layer, stroke, partial[0], partial[1], partial[2] * pitch);
        Finish(sound, layer, stroke);
        for (var i = 0; i < Math.Min(sound.Length, Acoustics.Samples(layer.Attack / 1000)); i++)
            sound[i] *= Acoustics.Rise(i / (layer.Attack / 1000 * Acoustics.Rate));
        return sound;
    }

    /// <summary>The damper after the written length, and no click at the end.</summary>
    public static void Finish(double[] sound, Layer layer, Stroke stroke)
    {
        if (layer.Letgo is { } letgo)
        {
            var fading = Math.Pow(10, -3 / (letgo * Acoustics.Rate));
            var left = 1.0;
            for (var i = Acoustics.Samples(stroke.Length); i < sound.Length; i++) sound[i] *= left *= fading;
        }
        Acoustics.FadeEnd(sound, 0.01);
    }

    private static void Add(double[] sound, Layer layer, Stroke stroke, double ratio, double level, double ring)
    {
        var frequency = stroke.Frequency * ratio;
        var loud = Acoustics.Gain(level) * Acoustics.Softened(frequency)
            * Math.Pow(stroke.Force, 1 + layer.Soft * Math.Log2(Math.Max(ratio, 1)));
        if (loud == 0) return;

        // A pointer that turns and shrinks a little with every sample is far quicker than a sine.
        var turn = 2 * Math.PI * frequency / Acoustics.Rate;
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
