namespace Zorpa;

/// <summary>Sets the bubble's own number.</summary>
public sealed class ValueSetter : BaseBubbleComponent
{
    [Authored] public short Value;

    public override void DoAction(Bubble bubble, object?[] args) => bubble.Value = Value;
}
