using System.Collections;

namespace Zorpa;

/// <summary>Leads one number along a curve. Of the last step only the time passes, so it ends close to its last value.</summary>
public abstract class Fade : Component
{
    [Authored] private float _duration = 1;
    [Authored] private float _fromValue;
    [Authored] private float _toValue;
    [Authored] private Curve _curve = new((0, 0), (1, 1));

    public void Play()
    {
        StopRoutines();
        Run(Follow());
    }

    protected abstract void Set(float value);

    private IEnumerator Follow()
    {
        for (var time = 0f; time < 1; time += Host.Clock.Delta / _duration)
        {
            Set(float.Lerp(_fromValue, _toValue, _curve.At(time)));
            yield return null;
        }
    }
}
