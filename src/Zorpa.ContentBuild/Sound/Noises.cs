/*
 * Sends white noise twice through the same band filter, whose centre may glide, then shapes it
 * with the envelope.
 */
namespace Zorpa.ContentBuild;

/// <summary>Brushes, seeds, hands and breath: white noise through a narrow gap.</summary>
internal static class Noises
{
    public static double[] Rustle(Layer layer, Stroke stroke, Dice dice)
    {
        if (layer.Centre is null) throw new FormatException("A layer made as noise needs a centre.");
        var envelope = new Envelope(layer, stroke);
        var follow = layer.Follow ? stroke.Frequency / 261.63 : 1;
        // In logarithms a glide is even to the ear: halfway from 200 to 800 Hz lies 400. The
        // centre must be above 0.
        var pitch = layer.Centre.Map(Math.Log);
        var sound = new double[Acoustics.Samples(envelope.Length)];
        Filter first = new(), second = new();
        double gain = 0;
        for (var i = 0; i < sound.Length; i++)
        {
            var time = (double)i / Acoustics.Rate;
            // Past the last point the centre stands still, so the tuning can stay.
            if (i == 0 || time <= pitch.Length)
            {
                var centre = Math.Exp(pitch.At(time)) * follow;
                first.Tune(centre, layer.Narrow);
                second.Tune(centre, layer.Narrow);
                // A wider band lets more noise through; dividing by the root of its width keeps
                // the loudness about even.
                gain = 3 * Math.Sqrt(layer.Narrow * 1000 / centre);
            }
            first.Take(dice.Next());
            second.Take(first.Band);
            sound[i] = second.Band * gain;
        }
        if (layer.Low is { } low) Filter.KeepLow(sound, low);
        for (var i = 0; i < sound.Length; i++) sound[i] *= envelope.At((double)i / Acoustics.Rate);
        Acoustics.FadeEnd(sound, 0.003);
        return sound;
    }
}
