namespace Zorpa;

/// <summary>Without lives the bubble pops in its own right, whatever its cell says.</summary>
public sealed class LifeCheckerForSelfPopIgnorePickable : BaseBubbleComponent
{
    [Authored] public PopType SelfPopType = PopType.NoAroundPop;

    public override void DoAction(Bubble bubble, object?[] args)
    {
        if (bubble.Life <= 0) Bubble.QueuePop(Game.Grid.PickBubbleIgnorePickableAt(bubble.Pos3), (float)args[0]!, SelfPopType);
    }
}
