namespace Zorpa;

/// <summary>What the popups before a stage have in common.</summary>
public abstract class HomeBaseEntryPopup : BaseUI
{
    /// <summary>Fetches what can be taken along, then calls.</summary>
    [Later("items")]
    public static void UpdateOutGameProductDataInfo(Action? callback) => callback?.Invoke();
}
