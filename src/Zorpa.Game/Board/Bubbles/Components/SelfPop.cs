namespace Zorpa;

/// <summary>The bubble pops in its own right, as soon as its cell lets it go.</summary>
public class SelfPop : BaseBubbleComponent
{
    [Authored] public PopType SelfPopType = PopType.NoAroundPop;

    public override void DoAction(Bubble bubble, object?[] args)
    {
        if (args is [float delay, ..]) Bubble.QueuePop(PickAt(bubble.Pos3), delay, SelfPopType);
    }

    protected virtual Bubble? PickAt(Pos3 place) => Game.Grid.PickBubbleAt(place);
}
