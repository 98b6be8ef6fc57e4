namespace Zorpa;

/// <summary>Takes the bubbles of a kind that hang together with this one, the nearest first.</summary>
public sealed class ConnectedTypePopComponent : BaseBubbleComponent
{
    [Authored] public PopType PopType;
    [Authored] public BubbleType Type;

    /// <summary>Seconds from one to the next.</summary>
    [Authored] public float Interval;

    public override void DoAction(Bubble bubble, object?[] args)
    {
        if (bubble.ParentCell is not { } start) return;
        List<Bubble?> bubbles = [.. Game.Grid.ConnectedCellsByBubbleTypeWithoutStartCell(start, Type)!
            .OrderBy(cell => Pos3.Distance(cell.Pos3, start.Pos3))
            .Select(cell => cell.PickBubbleIgnorePickable())];
        if (bubbles.Count == 0) return;
        Game.Pops.PushPopInfo(BubblePopInfo.GetSinglePopInfo(DelayOf(args) + Game.POP_DELAY, bubbles, PopType, Interval));
    }
}
