namespace Zorpa;

/// <summary>Lets a camera see as much of the width on tall screens as on others.</summary>
public sealed class CameraMatcher : Component
{
    [Authored] public float DefaultSize { get; set; } = 15;
    [Authored] public float MaxSize { get; set; } = 18;
    [Authored] public Camera? Camera { get; set; }

    protected override void OnEnabled()
    {
        Host.Display.Resized += Match;
        Match();
    }

    protected override void OnDisabled() => Host.Display.Resized -= Match;

    private void Match()
    {
        if (Camera.Exists()) Camera.Size = ScreenScale.GetCameraSize(DefaultSize, MaxSize);
    }
}
