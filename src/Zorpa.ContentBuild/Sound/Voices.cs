namespace Zorpa.ContentBuild.Sound;

/// <summary>Friends without words: harmonics of one throat, shaped by a mouth.</summary>
internal static class Voices
{
    private const int Harmonics = 64;
    private const int Stretch = 64;
    private const double Highest = 8500;
    private static readonly double[] Widths = [110, 150, 220, 300];

    public static double[] Speak(Layer layer, Stroke stroke, Friend friend, Dice dice)
    {
        layer = layer with
        {
            Shape = layer.Shape?.Stretched(friend.Pace),
            Bend = layer.Bend?.Stretched(friend.Pace),
            Vowels = layer.Vowels?.Stretched(friend.Pace),
        };
        var vowels = layer.Vowels ?? throw new FormatException("A layer made as voice needs vowels.");
        var envelope = new Envelope(layer, stroke);
        var sound = new double[Acoustics.Samples(envelope.Length)];

        Add(sound, layer, stroke, friend, vowels, cents: 0, loud: 1, turned: false);
        if (friend.Chorus is { } chorus)
        {
            Add(sound, layer, stroke, friend, vowels, chorus, 0.4, turned: true);
            Add(sound, layer, stroke, friend, vowels, -chorus, 0.4, turned: true);
            for (var i = 0; i < sound.Length; i++) sound[i] /= 1.15;
        }
        if (friend.Breath is { } breath) Breathe(sound, vowels, friend, Acoustics.Gain(breath), dice);
        for (var i = 0; i < sound.Length; i++) sound[i] *= envelope.At((double)i / Acoustics.Rate);
        if (friend.Low is { } low) Filter.KeepLow(sound, low);
        Acoustics.FadeEnd(sound, 0.003);
        return sound;
    }

    private static void Add(
        double[] sound, Layer layer, Stroke stroke, Friend friend, Vowels vowels, double cents, double loud, bool turned)
    {
        var levels = new double[Harmonics];
        var next = new double[Harmonics];
        double phase = 0;
        Shape(next, FrequencyAt(0), 0);
        for (var i = 0; i < sound.Length; i++)
        {
            var time = (double)i / Acoustics.Rate;
            if (i % Stretch == 0)
            {
                (levels, next) = (next, levels);
                var ahead = time + (double)Stretch / Acoustics.Rate;
                Shape(next, FrequencyAt(ahead), ahead);
            }
            phase += 2 * Math.PI * FrequencyAt(time) / Acoustics.Rate;

            var share = (double)(i % Stretch) / Stretch;
            var (sin, cos) = Math.SinCos(phase);
            var (before, now) = turned ? (1.0, cos) : (0.0, sin);
            double sum = 0;
            for (var k = 0; k < Harmonics && (levels[k] > 0 || next[k] > 0); k++)
            {
                sum += (levels[k] + (next[k] - levels[k]) * share) * now;
                (before, now) = (now, 2 * cos * now - before);
            }
            sound[i] += loud * sum * (1 - friend.Growl * (0.5 - 0.5 * Math.Cos(phase / 2)));
        }

        double FrequencyAt(double time)
        {
            var bend = cents + 100 * (layer.Bend?.At(time) ?? 0);
            if (friend.Wobble is [var rate, var depth])
                bend += depth * Math.Clamp((time - 0.08) / 0.15, 0, 1) * Math.Sin(2 * Math.PI * rate * time);
            return stroke.Frequency * Math.Pow(2, bend / 1200);
        }

        void Shape(double[] into, double frequency, double time)
        {
            double power = 0;
            for (var k = 1; k <= Harmonics; k++)
            {
                var x = k * frequency;
                into[k - 1] = x < Highest ? Math.Pow(k, -friend.Tilt) * Mouth(x, vowels, friend.Size, time) : 0;
                power += into[k - 1] * into[k - 1];
            }
            for (var k = 0; k < Harmonics; k++) into[k] /= Math.Sqrt(power);
        }
    }

    private static double Mouth(double x, Vowels vowels, double size, double time)
    {
        var level = x > 5950 ? (Highest - x) / 2550 : 1;
        for (var j = 0; j < Widths.Length; j++)
        {
            var resonance = vowels.At(j, time) * size;
            var away = 1 - x / resonance * (x / resonance);
            var wide = x * Widths[j] * size / (resonance * resonance);
            level /= Math.Sqrt(away * away + wide * wide);
        }
        return level;
    }

    private static void Breathe(double[] sound, Vowels vowels, Friend friend, double level, Dice dice)
    {
        var filter = new Filter();
        for (var i = 0; i < sound.Length; i++)
        {
            filter.Tune(vowels.At(1, (double)i / Acoustics.Rate) * friend.Size, 1.2);
            filter.Take(dice.Next());
            sound[i] += level * filter.Band;
        }
    }
}
