namespace Zorpa;

/// <summary>Where the feast of a zone that opens takes place.</summary>
public sealed class ZoneOpenHelper : Component
{
    [Authored] public SceneObject? CameraPoint { get; private set; }
    [Authored] public SceneObject? BigPoint { get; private set; }
    [Authored] public SceneObject? VinsaPoint { get; private set; }
    [Authored] public float FocusCameraSize { get; private set; } = 10;
    [Authored] public float FocusTime { get; private set; } = 0.5f;
}
