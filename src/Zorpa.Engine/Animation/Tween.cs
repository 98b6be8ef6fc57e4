using System.Numerics;

namespace Zorpa.Engine;

/// <summary>
/// Brings a value to another one over time: Tween.Move(transform, to, 0.3f).Ease(Ease.OutBack).Then(Land).
/// It begins where the value is when its time comes, and ends when its object is destroyed or deactivated.
/// A routine can yield it and goes on when it has ended, however that came about.
/// </summary>
public abstract partial class Tween : Wait
{
    private readonly SceneObject _owner;
    private readonly Vector4 _to;
    private readonly float _seconds;
    private readonly double _gameBegin;
    private readonly double _realBegin;

    private Vector4 _from;
    private Ease _ease;
    private float _delay;
    private bool _isRealTime;
    private float _ways = 1;
    private bool _returns;
    private Action? _then;
    private bool _hasBegun;
    private bool _isOvertaken;

    private Tween(SceneObject owner, Vector4 to, float seconds)
    {
        _owner = owner;
        _to = to;
        _seconds = Math.Max(seconds, 0.0001f); // A way without time would have no shares.
        _gameBegin = Clock.Now(isRealTime: false);
        _realBegin = Clock.Now(isRealTime: true);
        owner.Host.Tweens.Add(this);
    }

    public bool IsRunning { get; private set; } = true;

    private Clock Clock => _owner.Host.Clock;

    /// <summary>What it changes of which thing; two tweens can't share that.</summary>
    private protected abstract (object Target, Property Property) Subject { get; }

    private protected abstract Vector4 Value { get; set; }

    /// <summary>Ends everything that moves, fades or counts on an object.</summary>
    public static void StopAll(SceneObject thing) => thing.Host.Tweens.StopAll(thing);

    public Tween Ease(Ease ease)
    {
        _ease = ease;
        return this;
    }

    public Tween Delay(float seconds)
    {
        _delay = seconds;
        return this;
    }

    /// <summary>It goes on while the game stands still.</summary>
    public Tween InRealTime()
    {
        _isRealTime = true;
        return this;
    }

    /// <summary>Goes the way again from the beginning; without a number until it is stopped.</summary>
    public Tween Loop(int? times = null)
    {
        _ways = times ?? float.PositiveInfinity;
        return this;
    }

    /// <summary>Goes there and back again; without a number until it is stopped.</summary>
    public Tween BackAndForth(int? times = null)
    {
        _ways = times * 2 ?? float.PositiveInfinity;
        _returns = true;
        return this;
    }

    /// <summary>Called when it has arrived, not when it was stopped.</summary>
    public Tween Then(Action action)
    {
        _then += action;
        return this;
    }

    /// <summary>Leaves the value where it is now.</summary>
    public void Stop()
    {
        if (!IsRunning) return;
        IsRunning = false;
        _owner.Host.Tweens.Remove(this);
    }

    internal bool IsOf(SceneObject thing) => _owner == thing;

    /// <summary>
    /// Lets another tween have the value when both are after the same one. This one keeps its time,
    /// for those who count on its end.
    /// </summary>
    internal void GiveWayTo(Tween other)
    {
        if (!_hasBegun || other == this || other.Subject != Subject) return;
        _isOvertaken = true;
        if (float.IsInfinity(_ways)) Stop();
    }

    /// <summary>Whoever waited finds the value at its end.</summary>
    internal override bool IsOver(in Since since, Clock clock)
    {
        Advance();
        return !IsRunning;
    }

    /// <summary>Brings the value up to the present moment, which else happens after all routines of the step.</summary>
    public void Advance()
    {
        if (!IsRunning) return;
        try
        {
            if (_owner.Exists() && _owner.IsActiveInTree) Follow();
            else Stop();
        }
        catch (Exception error)
        {
            Stop();
            _owner.Host.Log.Error(_owner, error);
        }
    }

    private void Follow()
    {
        var passed = Clock.Now(_isRealTime) - (_isRealTime ? _realBegin : _gameBegin) - _delay;
        if (passed < -Clock.HalfStep) return;
        if (!_hasBegun)
        {
            _hasBegun = true;
            _from = Value;
            _owner.Host.Tweens.Overtake(this);
        }

        var hasArrived = passed > _ways * _seconds - Clock.HalfStep;
        var share = ShareOf(hasArrived ? _ways : Math.Max(0, passed / _seconds));
        if (!_isOvertaken) Value = Vector4.Lerp(_from, _to, _ease.At(share));
        if (!hasArrived) return;
        Stop();
        _then?.Invoke();
    }

    /// <summary>Where on the way it is after so many ways.</summary>
    private float ShareOf(double ways)
    {
        if (_returns) return 1 - (float)Math.Abs(ways % 2 - 1);
        return ways == _ways ? 1 : (float)(ways % 1);
    }

    private protected enum Property { Position, Scale, Angle, Colour, Alpha, Size, Number }
}
