using System.Collections;

namespace Zorpa;

// Where a bubble points. The rules ask where it comes to rest, not what is seen on the way.
public partial class Bubble
{
    private Routine? _swing;
    private float _angleAtRest;

    /// <summary>In degrees, against its cell.</summary>
    public float AngleAtRest => _swing is { IsRunning: true } ? _angleAtRest : Transform.LocalAngle;

    /// <summary>Shows how it turns. Another swing that still goes on ends.</summary>
    public void Swing(IEnumerator steps, float angleAtRest)
    {
        _swing?.Stop();
        _angleAtRest = angleAtRest;
        _swing = Util.Run(steps);
    }

    /// <summary>At once.</summary>
    public void ComeToRest()
    {
        if (_swing is not { IsRunning: true }) return;
        _swing.Stop();
        Transform.LocalAngle = _angleAtRest;
    }
}
