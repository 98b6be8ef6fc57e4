using System.Numerics;

namespace Zorpa;

/// <summary>Sections below each other. In each lie its header, its rows and its footer, and a section can be folded up.</summary>
public class SectionedVerticalScrollList : CommonScrollComponent
{
    [Authored] private float _scrollStartMargin;
    [Authored] private float _scrollEndMargin;
    [Authored] private float _headerStartMargin;
    [Authored] private float _headerEndMargin;
    [Authored] private float _footerStartMargin;
    [Authored] private float _footerEndMargin;

    /// <summary>Before the rows of a section.</summary>
    [Authored] private float _itemStartRowMargin;

    /// <summary>Behind the rows of a section.</summary>
    [Authored] private float _itemEndRowMargin;

    /// <summary>Half of the gap between two rows.</summary>
    [Authored] private float _itemHalfMargin;

    /// <summary>So many rows lie next to each other.</summary>
    protected virtual int Columns => 1;

    /// <summary>From one column to the next.</summary>
    protected virtual float ColumnWidth => RowSize.X;

    /// <summary>How high the rows of a section are when it isn't folded, with their margins.</summary>
    protected float HeightOf(int rows) => _itemStartRowMargin + (rows + Columns - 1) / Columns * RowHeight + _itemEndRowMargin;

    protected virtual bool IsFolded(int section) => false;

    private float RowHeight => RowSize.Y + _itemHalfMargin * 2;

    private protected sealed override void Arrange(ScrollPlan plan)
    {
        var end = _scrollStartMargin;
        for (var section = 0; section < SectionCount; section++)
        {
            plan.Begin(new Vector2(0, -end - _headerStartMargin));
            if (HasHeader(section)) end += _headerStartMargin + HeaderSize.Y + _headerEndMargin;
            if (IsFolded(section)) plan.AddFold(end);
            else
            {
                for (var row = 0; row < RowsOf(section); row++)
                {
                    var top = end + _itemStartRowMargin + row / Columns * RowHeight + _itemHalfMargin;
                    plan.Add(top, new Vector2((row % Columns - (Columns - 1) / 2f) * ColumnWidth, -top));
                }
                end += HeightOf(RowsOf(section));
            }
            plan.End(new Vector2(0, -end - _footerStartMargin));
            if (HasFooter(section)) end += _footerStartMargin + FooterSize.Y + _footerEndMargin;
        }
        plan.Length = end + _scrollEndMargin;
    }
}
