namespace Zorpa.ContentBuild;

/// <summary>A plucked string: a short rub of noise that runs round a delay line and grows duller with each round.</summary>
internal static class PluckedString
{
    public static double[] Pluck(Layer layer, Stroke stroke, Dice dice)
    {
        var f = stroke.Frequency;
        var pitch = Math.Pow(261.63 / f, layer.Ring);
        var (ring, ringHigh) = (layer.Ring1 * pitch, layer.Ring2 * pitch);

        var period = Acoustics.Rate / f;
        var w1 = 2 * Math.PI * f / Acoustics.Rate;
        var w2 = 2 * Math.PI * layer.At2 / Acoustics.Rate;
        var g1 = Math.Pow(10, -3 / (f * ring));
        var g2 = Math.Pow(10, -3 / (f * ringHigh));
        var r = Math.Pow(Math.Min(0.9999, g2 / g1), 2);
        var b = 1 - r * Math.Cos(w2);
        var d = 1 - r;
        var dull = (b - Math.Sqrt(b * b - d * d)) / d;
        var gain = Math.Min(0.9995, g1 * Math.Sqrt(1 - 2 * dull * Math.Cos(w1) + dull * dull) / (1 - dull));

        var rest = period - Math.Atan2(dull * Math.Sin(w1), 1 - dull * Math.Cos(w1)) / w1;
        var delay = (int)Math.Floor(rest - 0.3);
        var tuning = Tune(rest - delay, w1);

        var sound = new double[Ringing.Length(layer, stroke, ring)];
        Rub(sound, layer, stroke, period, dice);
        double low = 0, before = 0, tuned = 0;
        for (var i = 0; i < sound.Length; i++)
        {
            if (i >= delay) low += (1 - dull) * (sound[i - delay] - low);
            tuned = tuning * low + before - tuning * tuned;
            before = low;
            sound[i] += gain * tuned;
        }

        Acoustics.Amplify(sound, stroke.Force);
        Ringing.End(sound, layer, stroke);
        return sound;
    }

    /// <summary>The part of a sample that the delay line can't hold, as an all-pass that is in tune at the note.</summary>
    private static double Tune(double fraction, double w)
    {
        var wanted = fraction;
        var c = (1 - fraction) / (1 + fraction);
        for (var i = 0; i < 8; i++)
        {
            var reached = (Math.Atan2(Math.Sin(w), c + Math.Cos(w)) - Math.Atan2(c * Math.Sin(w), 1 + c * Math.Cos(w))) / w;
            fraction += wanted - reached;
            c = (1 - fraction) / (1 + fraction);
        }
        return c;
    }

    /// <summary>The finger's rub, and its mirror image from the near end of the string.</summary>
    private static void Rub(double[] sound, Layer layer, Stroke stroke, double period, Dice dice)
    {
        var width = Math.Max(3, (int)Math.Round(layer.Width / 1000 * (1.5 - 0.5 * stroke.Force) * Acoustics.Rate));
        var mirrored = (int)Math.Round(layer.Pick * period);
        for (var i = 0; i < width; i++)
        {
            var rub = (0.5 - 0.5 * Math.Cos(2 * Math.PI * (i + 0.5) / width)) * (1 + layer.Grain * dice.Next());
            if (i < sound.Length) sound[i] += rub;
            if (i + mirrored < sound.Length) sound[i + mirrored] -= rub;
        }
    }
}
