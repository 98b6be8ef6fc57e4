namespace Zorpa.Engine;

/// <summary>Keeps peaks below a ceiling by turning everything down in time. It should have almost nothing to do.</summary>
public sealed class Limiter
{
    /// <summary>So many samples before a peak it has to know about it: 4 ms, in which everything gets softer without a click.</summary>
    public const int Ahead = Sound.Rate / 250;

    private const double Recovery = 0.12;

    private static readonly double Rise = 1 - Math.Exp(-1 / (Recovery * Sound.Rate));

    private readonly double _ceiling;

    /// <summary>What the peaks so far allow to each sample that still has to wait. Older ones have to mind more of them.</summary>
    private readonly double[] _allowed = new double[Ahead];

    private readonly double[] _recent = new double[Ahead];
    private double _gain = 1, _sum = Ahead;
    private int _place;

    public Limiter(double decibels)
    {
        _ceiling = Math.Pow(10, decibels / 20);
        Array.Fill(_allowed, 1);
        Array.Fill(_recent, 1);
    }

    /// <summary>Hears the peak of the next sample, and gives the gain for the one that came <see cref="Ahead"/> samples before it.</summary>
    public double Next(double peak)
    {
        var allowed = _allowed[_place];
        _allowed[_place] = 1;
        if (peak > _ceiling) Prepare(_ceiling / peak);

        _gain = allowed < _gain ? allowed : Math.Min(allowed, _gain + Rise * (1 - _gain));
        _sum += _gain - _recent[_place];
        _recent[_place] = _gain;
        _place = (_place + 1) % Ahead;
        return _sum / Ahead;
    }

    private void Prepare(double gain)
    {
        for (var i = 0; i < Ahead; i++)
        {
            ref var allowed = ref _allowed[(_place - i + Ahead) % Ahead];
            if (allowed <= gain) return;
            allowed = gain;
        }
    }
}
