namespace Zorpa;

/// <summary>Keeps a rectangle that is no screen of its own clear of notches and rounded corners.</summary>
public sealed class SafetyAreaResizer : Component
{
    private Area? _cachedRect;

    [Authored] public bool IsSafeArea { get; set; }
    [Authored] public bool IsSafeAreaOnlyTop { get; set; }

    public void SetSafeArea()
    {
        _cachedRect.FitToSafeArea();
        Object.RestoreOriginalSizes();
    }

    /// <summary>Reaches down to the edge of the screen. The top gives way by as much as the bottom would have.</summary>
    public void SetSafeTopArea()
    {
        if (!_cachedRect.Exists()) return;
        _cachedRect.FitToSafeTop();
        _cachedRect.AnchorMax = _cachedRect.AnchorMax with { Y = 1 - Util.GetSafeArea().Min.Y / Host.Display.Size.Y };
        Object.RestoreOriginalSizes();
    }

    protected override void OnCreated()
    {
        _cachedRect = Object.Area;
        if (IsSafeArea) SetSafeArea();
        if (IsSafeAreaOnlyTop) SetSafeTopArea();
    }
}
