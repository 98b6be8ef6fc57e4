using System.Numerics;

namespace Zorpa;

/// <summary>Puts certain special bubbles onto the board, in the place of plain ones.</summary>
public sealed class InsertBubble : BaseSkillActionComponent
{
    private const float FlightTime = 0.45f;
    private const int CurvePositions = 5;

    /// <summary>As large as it hangs before the oven.</summary>
    private static readonly Vector3 FreshScale = new(1.8f, 1.8f, 1);

    [Authored] public List<BubbleType> BubbleTypes { get; set; } = [];

    /// <summary>What the first of them would bring in coins at the end of a stage.</summary>
    public int Worth => BubbleTypes is [var first, ..] ? MasterData.GetClearBonusCoinOfBubbleType(first) : 0;

    public override void DoAction(ISkillCaster caster, params object?[] args)
    {
        var isFresh = Game.IngameItem.Bread.Remove(caster.GetId(), out var oven);
        foreach (var (cell, type) in ChooseCells().Zip(BubbleTypes))
        {
            if (!cell.Exists()) continue;
            var bubble = Game.BubbleFactory.BuildBubble(type, null);
            cell.Bubble = bubble;
            SoundManager.PlaySfx("item_generate");
            if (isFresh) Fly(bubble, oven);
            else bubble.PlayAnimation("AppearBooster");
        }
    }

    /// <summary>There is room for all of them.</summary>
    public override bool CheckActionCondition(ISkillCaster caster) =>
        Game.Grid.GetRandomCellsHasNormalBubble(BubbleTypes.Count).Count() == BubbleTypes.Count;

    /// <summary>From the oven into its cell.</summary>
    private static void Fly(Bubble bubble, Vector3 oven)
    {
        var place = bubble.Transform.Position;
        bubble.Transform.Position = oven with { Z = place.Z };
        bubble.Transform.LocalScale = FreshScale;
        bubble.SetSort(SortingLayer.ONINGAMEUI);
        Move.ScaleLinear(new ScaleInfo(bubble.Object, Vector3.One, FreshScale, FlightTime));
        Move.CurvedMove(new MoveInfo(bubble.Object, place, FlightTime, callback: () =>
        {
            bubble.SetSort(SortingLayer.BUBBLE);
            bubble.Stop();
        }), CurvePositions);
    }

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
