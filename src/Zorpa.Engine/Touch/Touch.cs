using System.Numerics;

namespace Zorpa.Engine;

/// <summary>One finger from its press to its release.</summary>
public sealed class Touch
{
    // Who hears of what, settled by the press.
    private SceneObject? _dragged;
    private SceneObject? _released;
    private SceneObject? _left;

    /// <summary>The foremost thing below the finger now.</summary>
    private SceneObject? _below;

    private bool _isAway;

    internal Touch(int finger, Vector2 screen) => (Finger, PressedAt, Screen) = (finger, screen, screen);

    public int Finger { get; }

    /// <summary>Where the press began, in screen points.</summary>
    public Vector2 PressedAt { get; }

    public Vector2 Screen { get; private set; }

    /// <summary>How far it moved since the last step.</summary>
    public Vector2 Moved { get; private set; }

    /// <summary>The point below the finger, in the plane z = 0.</summary>
    public Vector3 World => Camera.Main is { } camera ? camera.ScreenToWorld(Screen) : default;

    /// <summary>The nearest object at the press that hears of touches; what was touched itself when none does.</summary>
    public SceneObject? Target { get; private set; }

    /// <summary>Whether the finger is over its target now.</summary>
    public bool IsInside => Target is not null && IsOver(Target);

    /// <summary>
    /// From now on all notices go to another object, and the old target is told that the finger left:
    /// so a list takes over a press that turned into scrolling.
    /// </summary>
    public void TakeOver(SceneObject newTarget)
    {
        if (newTarget != Target) Redirect(newTarget);
    }

    internal void Press(SceneObject? below)
    {
        _below = below;
        Redirect(below);
        Listeners.Tell<IPressed, Touch>(Listeners.Nearest<IPressed>(below), this, (listener, touch) => listener.OnPressed(touch));
    }

    internal void Rest() => Moved = default;

    internal void MoveTo(Vector2 screen)
    {
        Moved += screen - Screen;
        Screen = screen;
    }

    /// <summary>One step of being held.</summary>
    internal void Hold(SceneObject? below)
    {
        _below = below;
        Forget(ref _dragged);
        Forget(ref _released);
        Forget(ref _left);
        if (_left is not null && IsOver(_left) == _isAway)
        {
            _isAway = !_isAway;
            if (_isAway) TellLeft(_left);
            else Listeners.Tell<IEntered, Touch>(_left, this, (listener, touch) => listener.OnEntered(touch));
        }
        Listeners.Tell<IDragged, Touch>(_dragged, this, (listener, touch) => listener.OnDragged(touch));
    }

    internal void Release() =>
        Listeners.Tell<IReleased, Touch>(_released, this, (listener, touch) => listener.OnReleased(touch));

    /// <summary>Ends it without a release.</summary>
    internal void Cancel() => Redirect(null);

    private void Redirect(SceneObject? target)
    {
        var before = _left;
        Target = Listeners.Nearest<ITouched>(target) ?? target;
        _dragged = Listeners.Nearest<IDragged>(target);
        _released = Listeners.Nearest<IReleased>(target);
        _left = Listeners.Nearest<ILeft>(target);
        _isAway = _left is not null && !IsOver(_left);
        if (before != _left) TellLeft(before);
    }

    private void TellLeft(SceneObject? place) =>
        Listeners.Tell<ILeft, Touch>(place, this, (listener, touch) => listener.OnLeft(touch));

    private bool IsOver(SceneObject thing)
    {
        for (var place = _below; place is not null; place = place.Parent)
            if (place == thing) return true;
        return false;
    }

    /// <summary>What was destroyed or switched off in the middle of a touch has lost it for good.</summary>
    private static void Forget(ref SceneObject? listener)
    {
        if (!listener.Exists() || !listener.IsActiveInTree) listener = null;
    }
}
