namespace Zorpa.Engine;

/// <summary>
/// Keeps its rectangle inside the part of the screen that is free of notches and rounded corners.
/// It belongs directly below a canvas.
/// </summary>
public sealed class SafeArea : Component
{
    protected override void OnEnabled()
    {
        Host.Display.Resized += Follow;
        Follow();
    }

    protected override void OnDisabled() => Host.Display.Resized -= Follow;

    private void Follow()
    {
        var (screen, safe) = (Host.Display.Size, Host.Display.SafeArea);
        var area = Object.Area ?? Object.Add<Area>();
        area.AnchorMin = safe.Min / screen;
        area.AnchorMax = safe.Max / screen;
        area.SizeDelta = default;
        area.AnchoredPosition = default;
    }
}
