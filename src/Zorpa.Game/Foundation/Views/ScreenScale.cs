namespace Zorpa;

/// <summary>How much more of the world is seen on screens that are taller than the design, by height over width.</summary>
public static class ScreenScale
{
    public const float DEFAULT_RESOLUTION_RATIO = 1.775f;
    public const float MAX_RESOLUTION_RATIO = 2.1653333f;

    /// <summary>The camera size that keeps the width. Screens beyond the highest ratio get more than the maximum.</summary>
    public static float GetCameraSize(float min, float max)
    {
        var screen = Host.Current.Display.Size;
        var excess = Math.Max(0, screen.Y / screen.X - DEFAULT_RESOLUTION_RATIO);
        return min + (max - min) * excess / (MAX_RESOLUTION_RATIO - DEFAULT_RESOLUTION_RATIO);
    }
}
