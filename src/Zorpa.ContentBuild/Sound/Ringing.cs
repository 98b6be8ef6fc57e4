namespace Zorpa.ContentBuild;

/// <summary>How struck and plucked things end: they ring out, or a damper stops them.</summary>
internal static class Ringing
{
    /// <param name="ring">Seconds until a thousandth is left.</param>
    /// <returns>Samples until nothing is heard any more.</returns>
    public static int Length(Layer layer, Stroke stroke, double ring)
    {
        var length = 1.1 * ring;
        if (layer.Letgo is { } letgo) length = Math.Min(length, stroke.Length + 1.1 * letgo);
        return Acoustics.Samples(length + 0.01);
    }

    public static void End(double[] sound, Layer layer, Stroke stroke)
    {
        if (layer.Letgo is { } letgo) Acoustics.Damp(sound, stroke.Length, letgo);
        Acoustics.FadeEnd(sound, 0.01);
    }
}
