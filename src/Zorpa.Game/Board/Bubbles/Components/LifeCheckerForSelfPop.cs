namespace Zorpa;

/// <summary>Without lives the bubble pops in its own right, as soon as its cell lets it go.</summary>
public sealed class LifeCheckerForSelfPop : BaseBubbleComponent
{
    [Authored] public PopType SelfPopType = PopType.NoAroundPop;

    public override void DoAction(Bubble bubble, object?[] args)
    {
        if (bubble.Life <= 0) Bubble.QueuePop(Game.Grid.PickBubbleAt(bubble.Pos3), (float)args[0]!, SelfPopType);
    }
}
