namespace Zorpa.ContentBuild.Sound;

/// <summary>Sounds laid over each other at their times. It grows as needed.</summary>
internal sealed class Mix
{
    private double[] _samples = [];
    private int _length;

    public void Add(double[] sound, double seconds, double loud)
    {
        var start = Acoustics.Samples(seconds);
        var end = start + sound.Length;
        if (end > _samples.Length) Array.Resize(ref _samples, Math.Max(end, _samples.Length * 2));
        _length = Math.Max(_length, end);
        for (var i = 0; i < sound.Length; i++) _samples[start + i] += loud * sound[i];
    }

    public double[] ToArray() => _samples[.._length];
}
