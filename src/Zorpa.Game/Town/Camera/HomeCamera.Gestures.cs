using System.Collections;
using System.Numerics;

namespace Zorpa;

// What fingers do to the view.
public sealed partial class HomeCamera
{
    private const float GlideShare = 0.9f;
    private const float MostGlide = 1;
    private const float LeastGlide = 1e-5f;
    private const float SameSize = 1e-6f;

    private Routine? _moveInertiaRoutine;
    private Routine? _smoothZoomRoutine;
    private float _targetCameraSize = 1;

    /// <summary>The point of the screen whose ground stays there while the size changes.</summary>
    private Vector2 _zoomedAt;

    [Authored] public float CameraPinchSpeed { get; set; } = 2;

    /// <summary>By how much the size changed in a step of a smooth zoom.</summary>
    public event Action<float>? OnCameraSizeChange;

    public void Move(Vector3 delta, Bounds bounds)
    {
        if (delta == Vector3.Zero) return;
        _sight = null;
        AdjustCameraPosition(delta, bounds);
    }

    /// <summary>Glides on, slower with every step, until a finger comes down.</summary>
    public void MoveInertia(Vector3 delta, Bounds bounds)
    {
        if (TownGates.IsLessonRunning || delta == Vector3.Zero) return;
        _moveInertiaRoutine?.Stop();
        _moveInertiaRoutine = Util.Run(Glide(delta * Math.Min(1, MostGlide / delta.Length()), bounds));
    }

    /// <summary>Brings the size there smoothly.</summary>
    /// <param name="screen">What is seen there stays there; without it, in the middle of the screen.</param>
    public void Pinch(float sizeDelta, Bounds bounds, Vector2? screen = null)
    {
        if (TownGates.IsLessonRunning) return;
        _sight = null;
        _targetCameraSize = MainCamera!.Size + sizeDelta;
        _zoomedAt = screen ?? Host.Display.Size / 2;
        if (_smoothZoomRoutine is not { IsRunning: true }) _smoothZoomRoutine = Util.Run(Zoom(bounds));
    }

    public void PinchImmediately(float sizeDelta, Bounds bounds)
    {
        _targetCameraSize = MainCamera!.Size += sizeDelta;
        AdjustCameraSize(bounds);
        AdjustCameraPosition(Vector3.Zero, bounds);
    }

    /// <summary>Ends a smooth zoom where it is.</summary>
    public void ResetRoutine()
    {
        _smoothZoomRoutine?.Stop();
        _targetCameraSize = MainCamera!.Size;
    }

    private IEnumerator Glide(Vector3 delta, Bounds bounds)
    {
        AdjustCameraPosition(delta, bounds);
        while (delta.Length() >= LeastGlide && Host.Touches.Held.Count == 0)
        {
            delta *= GlideShare;
            AdjustCameraPosition(delta, bounds);
            yield return null;
        }
    }

    private IEnumerator Zoom(Bounds bounds)
    {
        var view = MainCamera!;
        while (Math.Abs(_targetCameraSize - view.Size) > SameSize * view.Size)
        {
            var seen = view.ScreenToWorld(_zoomedAt);
            var delta = (_targetCameraSize - view.Size) * Math.Min(1, Host.Clock.Delta * CameraPinchSpeed);
            view.Size += delta;
            AdjustCameraSize(bounds);
            AdjustCameraPosition(seen - view.ScreenToWorld(_zoomedAt), bounds);
            OnCameraSizeChange?.Invoke(delta);
            yield return null;
        }
    }
}
