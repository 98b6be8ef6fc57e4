using System.Numerics;

namespace Zorpa;

/// <summary>The ground of the town: it goes along with a finger and glides on, and two fingers bring it nearer.</summary>
public sealed class HomeAreaInteraction : Component, IPressed, IDragged, IReleased
{
    /// <summary>The wheel turns like two fingers so far apart in the town.</summary>
    private const float WheelFingers = 2;

    private TouchInfo _touchInfo;
    private Bounds? _bounds;

    /// <summary>The screen that the view was last fitted to.</summary>
    private Vector2 _screen;

    private bool _werePinching;

    /// <summary>What can be seen of the town. It never moves.</summary>
    public Bounds Bounds => _bounds ??= Object.Need<TouchBox>().Bounds;

    /// <summary>Actors call it, too, for a finger that has left them.</summary>
    /// <param name="delta">How far the finger went over the ground.</param>
    public void Drag(Vector3 delta)
    {
        if (Host.Touches.Held.Count == 1 && TownGates.Current.IsGroundFree) Home.Camera?.Move(-delta, Bounds);
    }

    /// <param name="pace">How far the finger went in a step when it let go.</param>
    public void Glide(Vector3 pace)
    {
        if (Host.Touches.Held.Count == 0 && TownGates.Current.IsGroundFree) Home.Camera?.MoveInertia(-pace, Bounds);
    }

    public void OnPressed(Touch touch) => _touchInfo = TouchInfo.Down(touch.World);

    public void OnDragged(Touch touch)
    {
        if (Host.Touches.Held.Count > 1)
        {
            // Whichever finger stays begins afresh.
            _touchInfo.Reset();
            return;
        }
        var delta = _touchInfo.DeltaTo(touch.World);
        if (delta is { } way) Drag(way);
        _touchInfo.Follow(touch.World, delta);
    }

    public void OnReleased(Touch touch)
    {
        Glide(_touchInfo.Pace);
        _touchInfo.Reset();
    }

    protected override void OnEnabled()
    {
        Host.Touches.Pinched += Pinch;
        Home.Camera?.OnCameraPositionChange += UpdatedCameraPosition;
    }

    protected override void OnUpdate()
    {
        if (_screen != Host.Display.Size)
        {
            _screen = Host.Display.Size;
            Home.Camera?.FollowScreen();
        }
        // The wheel has no fingers to lift, so its zoom runs to its end.
        var arePinching = Host.Touches.Held.Count == 2;
        if (_werePinching && !arePinching) Home.Camera?.ResetRoutine();
        _werePinching = arePinching;
    }

    protected override void OnDisabled()
    {
        Host.Touches.Pinched -= Pinch;
        Home.Camera?.OnCameraPositionChange -= UpdatedCameraPosition;
    }

    /// <summary>What lies between the fingers stays between them.</summary>
    private void Pinch(Vector2 screen, float amount)
    {
        if (!TownGates.Current.IsGroundFree || Home.Camera is not { } camera || HomeCamera.MainCamera is not { } view) return;
        camera.FocusActor = null;
        var apart = WheelFingers;
        if (Host.Touches.Held is [var one, var other])
        {
            apart = Vector3.Distance(one.World, other.World);
            camera.Move(view.ScreenToWorld(screen - (one.Moved + other.Moved) / 2) - view.ScreenToWorld(screen), Bounds);
        }
        var before = apart / MathF.Pow(Touches.Notch, amount);
        camera.Pinch(before * before - apart * apart, Bounds, screen);
    }

    private static void UpdatedCameraPosition()
    {
        if (Home.Town?.CurrentZoneActor is not { } zone || UIManager.GetUI<HomeBtnMenu>() is not { } menu) return;
        if (Home.Camera!.IsInCameraBound(zone.Bounds)) menu.HideGoBackCurrentZoneActor();
        else menu.ShowGoBackCurrentZoneActor();
    }
}
