using System.Numerics;

namespace Zorpa;

/// <summary>A part that covers the whole height of the screen although what it lies in keeps clear of notches.</summary>
public sealed class IgnoreSafeArea : Component
{
    public void SetOriginalSize()
    {
        if (Object.Area is not { } area) return;
        var (screen, safe) = (Host.Display.Size, Util.GetSafeArea());
        area.AnchorMin = new Vector2(0, -safe.Min.Y / safe.Height);
        area.AnchorMax = new Vector2(1, screen.Y / safe.Height);
    }
}
