namespace Zorpa;

/// <summary>Pops when a neighbour pops, though only once in a phase.</summary>
public sealed class PushPopInfoByAroundPop : BaseBubbleComponent
{
    [Authored] public PopType SelfPopType = PopType.NoAroundPop;

    public override void DoAction(Bubble bubble, object?[] args)
    {
        if (args is not [float delay, _, PopType type, ..] || !type.IsAroundAffectable() || Game.Pops.IsCheckedNeighborBubble(bubble)) return;
        Game.Pops.PushPopInfo(BubblePopInfo.GetSinglePopInfo(delay, [Game.Grid.PickBubbleAt(bubble.Pos3)], SelfPopType));
    }
}
