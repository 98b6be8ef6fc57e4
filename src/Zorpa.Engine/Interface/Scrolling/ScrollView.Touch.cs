using System.Numerics;

namespace Zorpa.Engine;

/// <summary>
/// A press on something inside the list belongs to that until the finger has moved far enough to mean scrolling.
/// Every step of a held finger is told, so the first one without news is the one after its release.
/// </summary>
public sealed partial class ScrollView : IDragged, IPinched
{
    /// <summary>How far a finger may tremble, in reference pixels, and still tap.</summary>
    private const float Tremble = 12;

    /// <summary>Who touches a list that moves faster than this wants to stop it, not to tap what comes by.</summary>
    private const float Fast = 60;

    /// <summary>How far a notch of the wheel goes.</summary>
    private const float Notch = 120;

    private Touch? _touch;
    private long _heldIn;
    private Vector2 _finger;

    /// <summary>Told when a finger begins to move the content.</summary>
    public event Action? DragBegan;

    /// <summary>Told how far that finger has gone in a step, in reference pixels; while it rests, nothing is told.</summary>
    public event Action<Vector2>? Dragged;

    /// <summary>Told when no finger moves the content any more, however that came.</summary>
    public event Action? DragEnded;

    /// <summary>True while a finger moves the content.</summary>
    public bool IsDragged { get; private set; }

    public void OnDragged(Touch touch)
    {
        if (!Content.Exists() || _touch is not null && _touch != touch) return;
        var isCaught = _touch is null && Speed.Length() > Fast;
        if (_touch is null) Stop();
        _touch = touch;
        _heldIn = Host.Clock.Step;

        var finger = InWindow(touch.World);
        if (!IsDragged && !isCaught && !MeansScrolling(touch, finger)) return;
        if (!IsDragged) Grab(touch, finger);
        for (var axis = 0; axis < 2; axis++)
            if (CanScroll(axis)) MoveTo(axis, _motions[axis].Drag(finger[axis], PlaceOn(axis), RangeOf(axis), IsElastic));
        var way = finger - _finger;
        _finger = finger;
        if (way != default) Host.Log.Tell(this, Dragged, listener => listener(way));
    }

    public void OnPinched(Vector2 screen, float amount)
    {
        if (_touch is not null) return;
        if (CanScroll(1)) _motions[1].Glide(-amount * Notch);
        else if (ListAround(1) is { } outer) outer.OnPinched(screen, amount);
        else if (CanScroll(0)) _motions[0].Glide(amount * Notch);
    }

    private bool MeansScrolling(Touch touch, Vector2 finger)
    {
        if (Camera.Main is not { } camera) return false;
        var way = Vector2.Abs(finger - InWindow(camera.ScreenToWorld(touch.PressedAt)));
        var main = way.X > way.Y ? 0 : 1;
        if (way[main] > Tremble && !CanScroll(main) && ListAround(main) is { } outer)
        {
            touch.TakeOver(outer.Object);
            return false;
        }
        return way.X > Tremble && CanScroll(0) || way.Y > Tremble && CanScroll(1);
    }

    /// <summary>A row of pictures inside a long list passes on what moves up or down.</summary>
    private ScrollView? ListAround(int axis)
    {
        var list = Object.FindAbove<ScrollView>();
        while (list is not null && !list.CanScroll(axis)) list = list.Object.FindAbove<ScrollView>();
        return list;
    }

    private void Grab(Touch touch, Vector2 finger)
    {
        IsDragged = true;
        for (var axis = 0; axis < 2; axis++) _motions[axis].Grab(finger[axis], PlaceOn(axis), RangeOf(axis));
        _finger = finger;
        touch.TakeOver(Object);
        Host.Log.Tell(this, DragBegan);
    }

    private void LetGo()
    {
        _touch = null;
        // What doesn't roll on has no speed that a finger could catch.
        if (RollsOn) EndDrag();
        else Stop();
    }

    private void EndDrag()
    {
        if (!IsDragged) return;
        IsDragged = false;
        Host.Log.Tell(this, DragEnded);
    }

    private Vector2 InWindow(Vector3 world) => Content.Object.Parent!.Transform.ToLocal(world).AsVector2();
}
