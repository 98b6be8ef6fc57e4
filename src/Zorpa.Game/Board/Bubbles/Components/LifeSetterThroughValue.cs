namespace Zorpa;

/// <summary>The bubble gets as many lives as its own number says, and shows them.</summary>
public sealed class LifeSetterThroughValue : BaseBubbleComponent
{
    public override void DoAction(Bubble bubble, object?[] args)
    {
        bubble.Life = bubble.Value;
        bubble.Default();
    }
}
