namespace Zorpa.Engine;

/// <summary>A loudness that changes evenly over some time, so that nothing ever clicks.</summary>
internal struct Ramp(float value)
{
    private float _target = value;
    private float _step;
    private int _left;

    public float Value { get; private set; } = value;

    public readonly bool IsStill => _left == 0;

    public void MoveTo(float target, float seconds)
    {
        _target = target;
        _left = Math.Max(1, (int)(seconds * Sound.Rate));
        _step = (target - Value) / _left;
    }

    /// <summary>The value for the next sample.</summary>
    public float Next()
    {
        if (_left > 0) Value = --_left == 0 ? _target : Value + _step;
        return Value;
    }
}
