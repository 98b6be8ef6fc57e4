namespace Zorpa;

/// <summary>Takes a life when something pops beside the bubble, once for each pop however many neighbours pop.</summary>
public abstract class AroundPopComponent : BaseBubbleComponent
{
    public sealed override void DoAction(Bubble bubble, object?[] args)
    {
        if (args is not [float delay, _, PopType type, ..] || !type.IsAroundAffectable() || Game.Pops.IsCheckedNeighborBubble(bubble)) return;
        bubble.Life--;
        OnHit(bubble, delay);
    }

    protected virtual void OnHit(Bubble bubble, float delay) { }
}
