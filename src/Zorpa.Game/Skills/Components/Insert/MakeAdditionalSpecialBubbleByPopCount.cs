namespace Zorpa;

/// <summary>Brings special bubbles with the next turn, if a large group of one colour lies on the board as its phase begins.</summary>
public sealed class MakeAdditionalSpecialBubbleByPopCount : BaseSkillActionComponent
{
    private int _makeCount;

    /// <summary>From so many bubbles on, a group is large.</summary>
    [SkillKeyProperty] public int PopCount;

    [SkillKeyProperty] public int AddCount;
    [SkillKeyProperty] public BubbleType MakeType;

    public override void OnPhaseStart(ISkillCaster caster, params object?[] args)
    {
        var largeGroups = Game.Grid.GetCellConnectionListWithCount(GetIntKey(caster, nameof(PopCount)));
        if (largeGroups.Count > 0) _makeCount = GetIntKey(caster, nameof(AddCount));
    }

    public override void DoReadyToNextTurn(ISkillCaster caster)
    {
        foreach (var cell in Game.Grid.GetRandomCellsHasNormalBubble(_makeCount))
            cell.Bubble = Game.BubbleFactory.BuildBubble(GetBubbleTypeKey(caster, nameof(MakeType)));
        _makeCount = 0;
    }
}
