namespace Zorpa;

/// <summary>Lets the friends in the caster's colour slide together and melt into bombs. They count for no goal.</summary>
public sealed class BubbleUnite : BaseSkillActionComponent
{
    /// <summary>Seconds until three of them, who are too few for a bomb, have popped.</summary>
    private const float POP_DELAY = 0.4f;

    private const float ASSEMBLE_TIME = 0.2f;

    [Authored] public UniteHelper.ActionTypes ActionType { get; set; }

    public override void DoAction(ISkillCaster caster, params object?[] args)
    {
        foreach (var cells in UniteHelper.GetAssembleCellList([.. Game.Grid.CellsOfColor(caster.GetBubbleHash())], ActionType))
        {
            if (cells.Count == 3) Pop(cells);
            else if (cells.Count > 3) Unite(cells);
        }
    }

    private static void Pop(List<Cell> cells)
    {
        foreach (var cell in cells) cell.Bubble!.PlayAnimation(Bubble.BubbleAnimation.Pop(0));
        Util.DelayedAction(() => Take(cells).ForEach(bubble => bubble.RemoveSelfWithoutMissionUpdate(0)), POP_DELAY);
    }

    private static void Unite(List<Cell> cells)
    {
        var bubbles = Take(cells);
        foreach (var bubble in bubbles) Move.MoveLinear(new MoveInfo(bubble.Object, cells[0].Transform.Position, ASSEMBLE_TIME));
        Util.DelayedAction(() =>
        {
            cells[0].Bubble = Game.BubbleFactory.BuildBubble(UniteHelper.GetBubbleType(cells.Count));
            bubbles.ForEach(bubble => bubble.RemoveSelfWithoutMissionUpdate(0));
        }, ASSEMBLE_TIME);
    }

    private static List<Bubble> Take(List<Cell> cells)
    {
        Game.Grid.ChangedCellList.AddRange(cells);
        return cells.ConvertAll(cell => cell.PickBubbleIgnorePickable()!);
    }
}
