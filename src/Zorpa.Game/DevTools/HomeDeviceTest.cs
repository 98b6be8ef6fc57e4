using System.Numerics;

namespace Zorpa;

/// <summary>
/// The town's camera without the town, to try on a device how dragging and pinching feel. Nothing keeps the fingers from it, and
/// it stops where they let go.
/// </summary>
public sealed class HomeDeviceTest : Component, IPressed, IDragged
{
    /// <summary>The wheel turns like two fingers so far apart.</summary>
    private const float WheelFingers = 2;

    [Authored] private float _cameraDefaultSize = 5.3f;
    [Authored] private float _cameraMinSize = 7;
    [Authored] private float _cameraMaxSize = 2;
    [Authored] private float _cameraPinchSpeed = 2;

    private HomeCamera _camera = null!;
    private Bounds? _bounds;
    private bool _werePinching;

    /// <summary>Null until a finger alone has touched the ground.</summary>
    private Vector3? _lastTouchPosition;

    /// <summary>What can be seen. It never moves.</summary>
    private Bounds Bounds => _bounds ??= Object.Need<TouchBox>().Bounds;

    public void OnPressed(Touch touch) => _lastTouchPosition = touch.World;

    public void OnDragged(Touch touch)
    {
        if (Host.Touches.Held.Count > 1) return;
        if (_lastTouchPosition is { } last) _camera.Move(last - touch.World, Bounds);
        // The ground has moved below the finger.
        _lastTouchPosition = touch.World;
    }

    protected override void OnCreated()
    {
        _camera = Object.Add<HomeCamera>();
        // The upper limit wins where they are crossed.
        (_camera.Min_Camera_Size, _camera.Max_Camera_Size) = (Math.Min(_cameraMinSize, _cameraMaxSize), _cameraMaxSize);
        _camera.CameraPinchSpeed = _cameraPinchSpeed;
        HomeCamera.MainCamera?.Size = _cameraDefaultSize;
    }

    protected override void OnEnabled() => Host.Touches.Pinched += Pinch;

    protected override void OnDisabled() => Host.Touches.Pinched -= Pinch;

    /// <summary>The wheel has no fingers to lift, so its zoom runs to its end.</summary>
    protected override void OnUpdate()
    {
        var arePinching = Host.Touches.Held.Count == 2;
        if (_werePinching && !arePinching) _camera.ResetRoutine();
        _werePinching = arePinching;
    }

    private void Pinch(Vector2 screen, float amount)
    {
        _lastTouchPosition = null;
        var apart = Host.Touches.Held is [var one, var other] ? Vector3.Distance(one.World, other.World) : WheelFingers;
        var before = apart / MathF.Pow(Touches.Notch, amount);
        _camera.Pinch(before * before - apart * apart, Bounds, screen);
    }
}
