using System.Numerics;

namespace Zorpa.Engine;

public sealed partial class Touches
{
    /// <summary>Fingers that move so many times as far apart pinch by 1, as a notch of the wheel does.</summary>
    public const float Notch = 1.1f;

    private Vector2 _pinchedAt;
    private float _pinch;

    /// <summary>Told of pinches that nothing below them wanted: where in screen points, and how much.</summary>
    public event Action<Vector2, float>? Pinched;

    /// <summary>The wheel, which stands for two fingers: above 0 they move apart; 1 is a notch.</summary>
    public void Pinch(Vector2 screen, float amount)
    {
        _pinchedAt = screen;
        _pinch += amount;
    }

    private void StepPinch()
    {
        if (_held.Count == 2) PinchBetween(_held[0], _held[1]);
        if (_pinch == 0) return;
        var (screen, amount) = (_pinchedAt, _pinch);
        _pinch = 0;
        var wanting = Listeners.Nearest<IPinched>(_touchables.At(screen));
        if (wanting is null) TellHost(screen, amount);
        else Listeners.Tell<IPinched, (Vector2, float)>(wanting, (screen, amount), (listener, pinch) => listener.OnPinched(pinch.Item1, pinch.Item2));
    }

    private void TellHost(Vector2 screen, float amount) =>
        Host.Log.Tell(null, Pinched, listener => listener(screen, amount));

    private void PinchBetween(Touch one, Touch other)
    {
        var now = Vector2.Distance(one.Screen, other.Screen);
        var before = Vector2.Distance(one.Screen - one.Moved, other.Screen - other.Moved);
        if (now != before && now > 0 && before > 0) Pinch((one.Screen + other.Screen) / 2, MathF.Log(now / before, Notch));
    }
}
