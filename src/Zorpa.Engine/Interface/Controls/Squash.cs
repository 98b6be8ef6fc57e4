using System.Numerics;

namespace Zorpa.Engine;

/// <summary>
/// The softness of a button: it gives way under the finger and springs back. Other animations of its size go on
/// beneath. It runs in real time, as buttons also live while the game stands still.
/// </summary>
internal sealed class Squash(SceneObject thing)
{
    /// <summary>How far it gives way, as a share of its shorter side, so that long buttons are no softer than round ones.</summary>
    private const float Softness = 0.06f;

    private const float Stiffness = 800;
    private const float Friction = 22;

    /// <summary>The speed with which it hops after a click.</summary>
    private const float Hop = 18;

    private Loan<Vector3> _scale;

    /// <summary>0 at rest, 1 fully pressed.</summary>
    private float _depth;

    private float _speed;
    private float _target;
    private bool _isMoving;

    private Vector3 Scale
    {
        get => thing.Transform.LocalScale;
        set => thing.Transform.LocalScale = value;
    }

    public void Press() => Move(1, Hop / 2);

    /// <summary>A click hops; a finger that slid away only lets go.</summary>
    public void Release(bool isClick) => Move(0, isClick ? -Hop : 0);

    public void Step()
    {
        if (!_isMoving) return;
        _speed += ((_target - _depth) * Stiffness - _speed * Friction) * Clock.StepSeconds;
        _depth += _speed * Clock.StepSeconds;
        if (_target == 0 && MathF.Abs(_depth) < 0.01f && MathF.Abs(_speed) < 0.5f) Stop();
        else Scale = _scale.Take(Scale, _scale.Original(Scale) * Shape());
    }

    public void Stop()
    {
        if (_isMoving) Scale = _scale.End(Scale);
        (_depth, _speed, _target, _isMoving) = (0, 0, 0, false);
    }

    /// <summary>What it loses in height it gains in width, partly.</summary>
    private Vector3 Shape()
    {
        var size = thing.Area?.Size ?? Vector2.One;
        var way = _depth * Softness * Math.Min(size.X, size.Y);
        return way == 0 ? Vector3.One : new Vector3(1 + way / 2 / size.X, 1 - way / size.Y, 1);
    }

    private void Move(float target, float push)
    {
        _target = target;
        _speed += push;
        _isMoving = true;
    }
}
