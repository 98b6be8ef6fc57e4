using System.Numerics;

namespace Zorpa.Engine;

/// <summary>
/// Fingers on the screen and keys of the device. The window reports them in screen points (pixels from the
/// lower left corner); the next step hands them to what lies below.
/// </summary>
public sealed partial class Touches
{
    private const int BackKey = int.MinValue;

    /// <summary>Two taps that are not further apart, in seconds and pixels, are meant for one thing.</summary>
    private const float DoubleTapTime = 0.25f, DoubleTapReach = 24;

    private readonly List<Touch> _held = [];
    private readonly List<Touch> _released = [];

    /// <summary>What was pressed in this step. The rest of its news waits for the next one, so that nobody misses the press.</summary>
    private readonly List<int> _fresh = [];

    /// <summary>What the latest press hit, where and when.</summary>
    private (WeakReference<SceneObject> Target, Vector2 Place, double Time)? _latest;

    private List<Report> _reports = [];
    private List<Report> _handedOut = [];

    internal Touches(Host host)
    {
        Host = host;
        _touchables = new Touchables(host);
        host.Paused += LetGo;
        host.FocusChanged += hasFocus =>
        {
            if (!hasFocus) LetGo();
        };
    }

    private enum Phase { Press, Move, Release, Cancel }

    internal Host Host { get; }

    /// <summary>The fingers on the screen in this step, in the order of their presses. The quickest tap is here for one step.</summary>
    public IReadOnlyList<Touch> Held => _held;

    /// <summary>Those that left the screen in this step.</summary>
    public IReadOnlyList<Touch> Released => _released;

    public bool IsBackDown { get; private set; }

    /// <summary>True in the one step in which the back key went down.</summary>
    public bool WasBackPressed { get; private set; }

    public void Press(int finger, Vector2 screen) => _reports.Add(new Report(finger, Phase.Press, screen));
    public void Move(int finger, Vector2 screen) => _reports.Add(new Report(finger, Phase.Move, screen));
    public void Release(int finger) => _reports.Add(new Report(finger, Phase.Release));

    /// <summary>The system took the finger for a gesture of its own, or for a palm: nobody meant to click.</summary>
    public void Cancel(int finger) => _reports.Add(new Report(finger, Phase.Cancel));

    /// <summary>The back key, which is Escape on a keyboard.</summary>
    public void HoldBack(bool isDown) => _reports.Add(new Report(BackKey, isDown ? Phase.Press : Phase.Release));

    internal Touch? HeldBy(int finger)
    {
        foreach (var touch in _held)
            if (touch.Finger == finger) return touch;
        return null;
    }

    internal void Step()
    {
        WasBackPressed = false;
        _released.Clear();
        foreach (var touch in _held) touch.Rest();
        HandOut();
        // Listeners may pause the app, which empties the list.
        for (var i = 0; i < _held.Count; i++)
            if (!_fresh.Contains(_held[i].Finger)) _held[i].Hold(_touchables.At(_held[i].Screen));
        _fresh.Clear();
        StepPinch();
        _overlaps.Step();
    }

    private void HandOut()
    {
        (_reports, _handedOut) = (_handedOut, _reports);
        foreach (var report in _handedOut)
        {
            if (_fresh.Contains(report.Finger)) _reports.Add(report);
            else if (report.Finger == BackKey) TakeBack(report.Phase == Phase.Press);
            else Take(report);
        }
        _handedOut.Clear();
    }

    private void TakeBack(bool isDown)
    {
        if (isDown && Focus is not null)
        {
            Focus = null;
            return;
        }
        WasBackPressed |= isDown && !IsBackDown;
        IsBackDown = isDown;
        if (WasBackPressed) _fresh.Add(BackKey);
    }

    private void Take(Report report)
    {
        var held = HeldBy(report.Finger);
        switch (report.Phase)
        {
            case Phase.Press:
                // A finger can't come down twice: the window missed how it went up.
                if (held is not null) LetGo(held);
                var pressed = new Touch(report.Finger, report.Screen);
                _held.Add(pressed);
                _fresh.Add(report.Finger);
                var below = IsLate(report.Screen) ? null : _touchables.At(report.Screen);
                LeaveFocus(below);
                pressed.Press(below);
                _latest = pressed.Target is { } target ? (new(target), report.Screen, Host.Clock.RealTime) : null;
                break;
            case Phase.Move:
                held?.MoveTo(report.Screen);
                break;
            case Phase.Release when held is not null:
                held.Hold(_touchables.At(held.Screen));
                _held.Remove(held);
                _released.Add(held);
                held.Release();
                break;
            case Phase.Cancel when held is not null:
                LetGo(held);
                break;
        }
    }

    /// <summary>The second of two quick taps, where the first has closed what it hit: what lies behind was not meant.</summary>
    private bool IsLate(Vector2 screen) =>
        _latest is var (hit, place, time) && Host.Clock.RealTime - time < DoubleTapTime && Vector2.Distance(place, screen) < DoubleTapReach
        && !(hit.TryGetTarget(out var target) && target.Exists() && target.IsActiveInTree);

    /// <summary>Whoever leaves the app in the middle of a touch did not mean to click.</summary>
    private void LetGo()
    {
        _reports.Clear();
        IsBackDown = false;
        while (_held.Count > 0) LetGo(_held[0]);
    }

    private void LetGo(Touch touch)
    {
        _held.Remove(touch);
        touch.Cancel();
    }

    private readonly record struct Report(int Finger, Phase Phase, Vector2 Screen = default);
}
