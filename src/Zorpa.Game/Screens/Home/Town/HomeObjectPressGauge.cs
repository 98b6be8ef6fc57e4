namespace Zorpa;

/// <summary>Fills while a finger rests on something in the town.</summary>
[Bundleable("Home_EditLongTouch")]
public sealed class HomeObjectPressGauge : BaseUI
{
    /// <summary>Full at 1.</summary>
    public float Value { get; set; }
}
