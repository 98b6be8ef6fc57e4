namespace Zorpa;

/// <summary>Kneads friends around the middle of the board into a bomb: those of the colour that is there most often.</summary>
public sealed class BoundsUnite : AssembleUpgradeSkillComponent
{
    [SkillKeyProperty] public int RangeLevel;

    [Authored] public UniteHelper.ActionTypes ActionType { get; set; }

    /// <summary>The shape around the middle for each level.</summary>
    [Authored] public List<RangePosList> RangePosLists { get; set; } = [new()];

    public override void DoAction(ISkillCaster caster, params object?[] args)
    {
        // Of equal colours, the one that the shape meets first.
        if (GetCandidates(caster).GroupBy(cell => cell.BubbleID).MaxBy(cells => cells.Count()) is not { } colour) return;
        var center = Game.Grid.Transform.Position + Game.Grid.GetCenterCellPos().ToVector3();
        foreach (var cells in UniteHelper.GetAssembleCellList([.. colour], ActionType))
            PlayAssemble(cells, center, cells.GetRandomItem(), UniteHelper.GetBubbleType(cells.Count));
    }

    public override bool IsException(ISkillCaster caster) => !GetCandidates(caster).Any();

    private IEnumerable<Cell> GetCandidates(ISkillCaster caster)
    {
        var center = Game.Grid.GetCenterCellPos();
        return RangePosList.OfLevel(RangePosLists, GetIntKey(caster, nameof(RangeLevel)))
            .Select(step => Game.Grid.GetCell(center + step)).OfType<Cell>()
            .Where(cell => cell.Bubble is { BubbleType: BubbleType.Normal });
    }
}
