namespace Zorpa;

/// <summary>Hits some leaves within a shape on the middle of the board.</summary>
public sealed class LeafRangeRemove : RangeRemove
{
    /// <summary>It removes friends, too, and a leaf feels the hit only where none was in its way.</summary>
    [Authored] public bool WithBubbleBall { get; set; }

    protected override bool IsTarget(Cell cell) => IsLeaf(cell);

    protected override void PlayRange(ISkillCaster caster, List<Cell> cells) => PlayLeafRemove(cells, WithBubbleBall);

    private bool IsLeaf(Cell cell) =>
        cell.HasOnCellObject(OnCellObjectType.Leaf) || (WithBubbleBall && cell.Bubble is { BubbleType: BubbleType.Normal });
}
