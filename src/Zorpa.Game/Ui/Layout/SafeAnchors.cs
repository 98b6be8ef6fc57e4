using System.Numerics;

namespace Zorpa;

/// <summary>Fits rectangles that span the whole screen into the part of it that is free of notches and rounded corners.</summary>
internal static class SafeAnchors
{
    public static void FitToSafeArea(this Area? area)
    {
        if (!area.Exists()) return;
        var (screen, safe) = (area.Host.Display.Size, Util.GetSafeArea());
        (area.AnchorMin, area.AnchorMax) = (safe.Min / screen, safe.Max / screen);
    }

    /// <summary>The same, except that it reaches down to the edge of the screen.</summary>
    public static void FitToSafeTop(this Area? area)
    {
        area.FitToSafeArea();
        if (area.Exists()) area.AnchorMin = area.AnchorMin with { Y = 0 };
    }

    /// <summary>As large as the space between its anchors.</summary>
    public static void Fill(this Area? area)
    {
        if (!area.Exists()) return;
        (area.SizeDelta, area.AnchoredPosition) = (Vector2.Zero, Vector2.Zero);
        area.Transform.SetLocalPositionZ(0);
    }

    /// <summary>To be called after something was fitted: what lies in it and covers the whole screen grows back.</summary>
    public static void RestoreOriginalSizes(this SceneObject thing)
    {
        foreach (var part in thing.FindAll<IgnoreSafeArea>()) part.SetOriginalSize();
    }
}
