/*
 * Finds the cells with music boxes, draws some within the two skill keys, and deals them
 * ChargeCount as damage in place of a removal.
 */
namespace Zorpa;

/// <summary>Winds up some music boxes.</summary>
public sealed class MusicBoxCharge : BaseRemoveSkillComponent
{
    [SkillKeyProperty] public int MinCount;
    [SkillKeyProperty] public int MaxCount;

    /// <summary>By so many turns.</summary>
    [Authored] public int ChargeCount { get; set; } = 1;

    public override void DoAction(ISkillCaster caster, params object?[] args)
    {
        var boxes = GetMusicBubbleCellList();
        if (boxes.Count > 0) PlayRemoveDamage(caster, DrawCells(caster, boxes, nameof(MinCount), nameof(MaxCount)), ChargeCount);
    }

    /// <summary>
    /// Looks at the same list as DoAction, so it is true just when DoAction would do nothing.
    /// </summary>
    public override bool IsException(ISkillCaster caster) => GetMusicBubbleCellList().Count == 0;

    private static List<Cell> GetMusicBubbleCellList() => GetCellListFromTypeList([BubbleType.Music]);
}
