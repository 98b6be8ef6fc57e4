namespace Zorpa;

/// <summary>Sets the lives; the bubble looks as before.</summary>
public sealed class LifeSetterWithoutAnim : BaseBubbleComponent
{
    [Authored] public int Life;

    public override void DoAction(Bubble bubble, object?[] args) => bubble.Life = (short)Life;
}
