/*
 * Keeps an object circling around the place where it was created, so that its transform changes in
 * every step.
 */
using System.Numerics;

namespace Zorpa.Bench;

/// <summary>Never rests: moves and turns its object in every step.</summary>
public sealed class Drifter : Component
{
    private Vector3 _home;
    private float _phase;

    protected override void OnCreated()
    {
        _home = Transform.LocalPosition;
        // Neighbours start at different phases: bubbles 0.56 apart in X differ by 3.92.
        _phase = _home.X * 7 + _home.Y * 3;
    }

    protected override void OnUpdate()
    {
        _phase += 0.05f;
        // Counted from the home position, not from the last one, so errors don't add up. A circle
        // of radius 0.1 takes about 126 steps, 2π / 0.05.
        Transform.LocalPosition = _home + new Vector3(MathF.Sin(_phase), MathF.Cos(_phase), 0) * 0.1f;
        Transform.LocalAngle = _phase * 20;
    }
}
