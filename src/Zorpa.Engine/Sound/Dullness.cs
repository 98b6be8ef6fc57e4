namespace Zorpa.Engine;

/// <summary>Takes the high tones away from both sides, as a wall or heavy rain between player and music does.</summary>
internal sealed class Dullness
{
    /// <summary>Nothing sounds above 9 kHz, so an open filter changes nothing.</summary>
    private const double Open = 19000, Closed = 450;

    private const double Narrow = 0.7071;

    private double _a1, _a2, _a3;
    private double _left1, _left2, _right1, _right2;
    private Ramp _amount;

    public Dullness() => Tune();

    /// <param name="amount">0 is open, 1 is closed.</param>
    public void MoveTo(float amount, float seconds) => _amount.MoveTo(amount, seconds);

    public void Pass(Span<float> left, Span<float> right)
    {
        for (var i = 0; i < left.Length; i++)
        {
            if (!_amount.IsStill)
            {
                _amount.Next();
                Tune();
            }
            left[i] = Pass(left[i], ref _left1, ref _left2);
            right[i] = Pass(right[i], ref _right1, ref _right2);
        }
    }

    private float Pass(float input, ref double s1, ref double s2)
    {
        var v3 = input - s2;
        var v1 = _a1 * s1 + _a2 * v3;
        var v2 = s2 + _a2 * s1 + _a3 * v3;
        (s1, s2) = (2 * v1 - s1, 2 * v2 - s2);
        return (float)v2;
    }

    private void Tune()
    {
        var g = Math.Tan(Math.PI * Open * Math.Pow(Closed / Open, _amount.Value) / Sound.Rate);
        _a1 = 1 / (1 + g * (g + 1 / Narrow));
        _a2 = g * _a1;
        _a3 = g * _a2;
    }
}
