namespace Zorpa;

/// <summary>What comes to lie on the bubble vanishes, and the bubble pops. While time stands still it waits.</summary>
public sealed class PopSelfWithAttachedBubble : BaseBubbleComponent
{
    [Authored] public PopType PopType;

    public override void DoAction(Bubble bubble, object?[] args)
    {
        if (Game.IsTimeStopped) return;
        if (args is [_, Cell cell, ..]) Bubble.QueuePop(cell.PickBubbleIgnorePickable(), delayTime: 0, PopType);
        if (args is [Bubble arrived, ..]) arrived.Deactive();
    }
}
