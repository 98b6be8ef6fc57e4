namespace Zorpa;

/// <summary>Each section has as many columns as fit, and they lie in the middle.</summary>
public class SectionedVerticalGridScrollList : SectionedVerticalScrollList
{
    /// <summary>Half of the gap between two columns.</summary>
    [Authored] private float _itemWidthHalfMargin;

    protected override int Columns => Math.Max(1, (int)(Window.X / ColumnWidth));
    protected override float ColumnWidth => RowSize.X + _itemWidthHalfMargin * 2;
}
