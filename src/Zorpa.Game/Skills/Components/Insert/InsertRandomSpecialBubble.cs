namespace Zorpa;

/// <summary>Puts special bubbles of several kinds onto the board, in the place of friends.</summary>
public sealed class InsertRandomSpecialBubble : BaseSkillActionComponent
{
    [SkillKeyProperty] public int MakeCount;

    /// <summary>Each is as likely as the others.</summary>
    [Authored] public List<BubbleType> BubbleTypes { get; set; } = [];

    public override void DoAction(ISkillCaster caster, params object?[] args)
    {
        if (BubbleTypes.Count == 0) return;
        foreach (var cell in Game.Grid.GetRandomCellsHasNormalBubble(GetIntKey(caster, nameof(MakeCount))))
            cell.Bubble = Game.BubbleFactory.BuildBubble(BubbleTypes.GetRandomItem());
    }
}
