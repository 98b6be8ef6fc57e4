namespace Zorpa;

/// <summary>The bubble pops in its own right.</summary>
public sealed class SelfPop : BaseBubbleComponent
{
    [Authored] public PopType SelfPopType = PopType.NoAroundPop;

    public override void DoAction(Bubble bubble, object?[] args) =>
        Bubble.QueuePop(Game.Grid.PickBubbleAt(bubble.Pos3), (float)args[0]!, SelfPopType);
}
