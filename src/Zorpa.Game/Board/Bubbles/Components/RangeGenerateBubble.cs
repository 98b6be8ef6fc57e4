namespace Zorpa;

/// <summary>A bubble without lives left covers or replaces some of those around it, and gets new lives.</summary>
public sealed class RangeGenerateBubble : BaseBubbleComponent
{
    private const short NewLives = 3;

    [Authored] public BubbleType BubbleType;

    /// <summary>How many rings of cells.</summary>
    [Authored] public int Range = 1;

    /// <summary>At most.</summary>
    [Authored] public int Count = 1;

    public override void DoAction(Bubble bubble, object?[] args)
    {
        if (bubble.Life > 0) return;
        // What gives a cell its colour can't share it.
        var replaces = Game.BubbleFactory.GetBubbleMaterial(BubbleType).IsBaseBubbleType;
        var cells = replaces
            ? Game.Grid.GetRandomCellsInRange(bubble.Pos3, Range, Count)
            : Game.Grid.GetRandomCellsHasBubbleInRange(bubble.Pos3, Range, Count, BubbleType.Normal);
        foreach (var cell in cells)
        {
            if (replaces)
            {
                foreach (var old in cell.PickAllBubbles()) old.RemoveSelf(0);
            }
            cell.Bubble = Game.BubbleFactory.BuildBubble(BubbleType);
        }
        bubble.Life = NewLives;
    }
}
