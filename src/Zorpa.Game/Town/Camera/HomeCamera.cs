using System.Numerics;

namespace Zorpa;

/// <summary>Shows the town: dragged, pinched, gliding, or on its way to somebody.</summary>
public sealed partial class HomeCamera : Component
{
    [Authored("defaultCameraSize")] public float Default_Camera_Size { get; set; } = 5.3f;
    [Authored("minCameraSize")] public float Min_Camera_Size { get; set; } = 7;
    [Authored("maxCameraSize")] public float Max_Camera_Size { get; set; } = 7;
    [Authored("defaultFocusingTime")] public float Default_Focusing_Time { get; set; } = 0.5f;
    [Authored] public float CameraPinchSpeed { get; set; } = 2;
    [Authored] public float CoveringInterval { get; set; } = 1;

    /// <summary>By how much the size changed.</summary>
    public event Action<float>? OnCameraSizeChange;

    public event Action? OnCameraPositionChange;

    public static Camera? MainCamera => Engine.Camera.Main;

    /// <summary>On its way to somebody.</summary>
    public bool IsBusy => false;

    public MyTownActor? FocusActor { get; set; }

    public void FocusToActor(MyTownActor actor, float focusTime = 0, float? cameraSize = null, Action? postAction = null) { }

    public void FocusToPosition(Vector3 worldPosition, float focusTime, float cameraSize, Action? postAction = null) { }

    /// <summary>Brings the actor to a place of the screen.</summary>
    public void FocusToActorOnCanvas(MyTownActor actor, Area place, Action? postAction = null) { }

    public void PushState() { }

    public void PopState() { }

    public void Move(Vector3 delta, Bounds bounds) { }

    public void MoveInertia(Vector3 delta, Bounds bounds) { }

    public void Pinch(float sizeDelta, Bounds bounds) { }

    public void PinchImmediately(float sizeDelta, Bounds bounds) { }

    public void ResetRoutine() { }

    public void AdjustCameraPosition(Vector3 delta, Bounds bounds) => OnCameraPositionChange?.Invoke();

    public void AdjustCameraSize(Bounds bounds) => OnCameraSizeChange?.Invoke(0);

    public bool IsInCameraBound(Bounds box) => true;

    public void FollowActor(MyTownActor actor, float cameraSize) { }

    public void StopFollow() { }
}
