namespace Zorpa;

/// <summary>A row with further rows below it.</summary>
public abstract class VerticalLayoutGroupItem<T> : LayoutElementData<T> where T : class
{
    [Authored] protected VerticalLayoutGroup _rows = null!;

    protected override void OnCollected() => _rows.ResetLayoutGroup();
}
