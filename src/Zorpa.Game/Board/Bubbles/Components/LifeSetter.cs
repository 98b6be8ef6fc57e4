namespace Zorpa;

/// <summary>Sets the lives, and shows them.</summary>
public sealed class LifeSetter : BaseBubbleComponent
{
    [Authored] public int Life;

    public override void DoAction(Bubble bubble, object?[] args)
    {
        bubble.Life = (short)Life;
        bubble.Default();
    }
}
