namespace Zorpa;

/// <summary>Puts certain special bubbles onto the board, in the place of plain ones.</summary>
public sealed class InsertBubble : BaseSkillActionComponent
{
    [Authored] public List<BubbleType> BubbleTypes { get; set; } = [];

    /// <summary>What the first of them would bring in coins at the end of a stage.</summary>
    public int Worth => BubbleTypes is [var first, ..] ? MasterData.GetClearBonusCoinOfBubbleType(first) : 0;

    public override void DoAction(ISkillCaster caster, params object?[] args)
    {
        foreach (var (cell, type) in ChooseCells().Zip(BubbleTypes))
        {
            if (!cell.Exists()) continue;
            var bubble = Game.BubbleFactory.BuildBubble(type, null);
            cell.Bubble = bubble;
            SoundManager.PlaySfx("item_generate");
            bubble.PlayAnimation("AppearBooster");
        }
    }

    /// <summary>There is room for all of them.</summary>
    public override bool CheckActionCondition(ISkillCaster caster) =>
        Game.Grid.GetRandomCellsHasNormalBubble(BubbleTypes.Count).Count() == BubbleTypes.Count;

    /// <summary>A tutorial says where they come, and each place serves once.</summary>
    private List<Cell?> ChooseCells()
    {
        var given = StageManager.ItemPosList;
        if (given.Count == 0) return [.. Game.Grid.GetRandomCellsHasNormalBubble(BubbleTypes.Count)];
        var count = Math.Min(BubbleTypes.Count, given.Count);
        List<Cell?> cells = [.. given.Take(count).Select(Game.Grid.GetCell)];
        given.RemoveRange(0, count);
        return cells;
    }
}
