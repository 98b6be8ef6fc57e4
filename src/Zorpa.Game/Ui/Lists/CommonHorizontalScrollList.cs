/*
 * Places the rows of all sections end to end; plan.Length is the cursor and finally the contents'
 * width.
 */
using System.Numerics;

namespace Zorpa;

/// <summary>One long row from left to right.</summary>
public class CommonHorizontalScrollList : CommonScrollComponent
{
    /// <summary>Half of the gap between two.</summary>
    [Authored] private float _itemHalfMargin;

    protected override bool IsHorizontal => true;
    protected override float Margin => 1.5f;
    protected override Vector2 Anchor => new(0, 0.5f);

    private protected sealed override void Arrange(ScrollPlan plan)
    {
        for (var section = 0; section < SectionCount; section++)
        {
            plan.Begin();
            for (var row = 0; row < RowsOf(section); row++)
            {
                // Half a gap lies on either side: from length 0, rows 100 wide with a half margin
                // of 5 begin at 5 and 115, and the length ends at 220.
                plan.Add(plan.Length + _itemHalfMargin, new Vector2(plan.Length + _itemHalfMargin, 0));
                plan.Length += RowSize.X + _itemHalfMargin * 2;
            }
        }
    }
}
