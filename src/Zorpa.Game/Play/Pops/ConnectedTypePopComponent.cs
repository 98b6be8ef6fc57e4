namespace Zorpa;

/// <summary>Takes the bubbles of a kind that hang together with this one.</summary>
public sealed class ConnectedTypePopComponent : BaseBubbleComponent
{
    [Authored] public PopType PopType;
    [Authored] public BubbleType Type;

    public override void DoAction(Bubble bubble, object?[] args)
    {
        if (bubble.ParentCell is not { } start) return;
        List<Bubble?> bubbles =
            [.. Game.Grid.ConnectedCellsByBubbleTypeWithoutStartCell(start, Type)?.Select(cell => cell.PickBubbleIgnorePickable()) ?? []];
        if (bubbles.Count == 0) return;
        Game.Pops.PushPopInfo(BubblePopInfo.GetSinglePopInfo(DelayOf(args) + Game.POP_DELAY, bubbles, PopType));
    }
}
