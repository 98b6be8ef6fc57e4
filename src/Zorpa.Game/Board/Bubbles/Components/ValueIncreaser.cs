namespace Zorpa;

/// <summary>Adds to the bubble's own number.</summary>
public sealed class ValueIncreaser : BaseBubbleComponent
{
    [Authored] public short Value;

    public override void DoAction(Bubble bubble, object?[] args) => bubble.Value += Value;
}
