using System.Numerics;

namespace Zorpa;

/// <summary>Shows the town: dragged, pinched, gliding, or on its way to somebody.</summary>
public sealed partial class HomeCamera : Component
{
    [Authored("defaultCameraSize")] public float Default_Camera_Size { get; set; } = 5.3f;
    [Authored("minCameraSize")] public float Min_Camera_Size { get; set; } = 7;
    [Authored("maxCameraSize")] public float Max_Camera_Size { get; set; } = 7;

    public event Action? OnCameraPositionChange;

    public static Camera? MainCamera => Engine.Camera.Main;

    /// <summary>What is seen of the world.</summary>
    private static Bounds View => Bounds.Around(MainCamera!.Transform.Position.AsVector2(), MainCamera.VisibleSize);

    public bool IsInCameraBound(Bounds box) => View.Overlaps(box);

    /// <summary>Moves, but never so far that anything outside is seen.</summary>
    public void AdjustCameraPosition(Vector3 delta, Bounds bounds)
    {
        var view = MainCamera!.Transform;
        var half = MainCamera.VisibleSize / 2;
        view.Position = new Vector3(
            Between(bounds.Min.X + half.X, view.Position.X + delta.X, bounds.Max.X - half.X),
            Between(bounds.Min.Y + half.Y, view.Position.Y + delta.Y, bounds.Max.Y - half.Y),
            view.Position.Z);
        OnCameraPositionChange?.Invoke();
    }

    /// <summary>Never shows more than there is, whatever the least size is. A zoom that comes to a limit ends.</summary>
    public void AdjustCameraSize(Bounds bounds)
    {
        var view = MainCamera!;
        var whole = Math.Min(bounds.Height, bounds.Width * view.VisibleSize.Y / view.VisibleSize.X) / 2;
        var size = Math.Min(Between(Min_Camera_Size, view.Size, Max_Camera_Size), whole);
        if (size == view.Size) return;
        view.Size = size;
        ResetRoutine();
    }

    protected override void OnCreated() => MainCamera?.Size = Default_Camera_Size;

    /// <summary>The next scene has a view of its own.</summary>
    protected override void OnDestroyed()
    {
        foreach (var routine in new[] { _routine, _moveInertiaRoutine, _smoothZoomRoutine }) routine?.Stop();
    }

    /// <summary>Rounding can leave the limits crossed by a hair, where clamping would fail.</summary>
    private static float Between(float least, float value, float most) => value < least ? least : value > most ? most : value;
}
