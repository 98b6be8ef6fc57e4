namespace Zorpa;

/// <summary>Gives lives, or takes them: −1 in the pop list lets a bubble go.</summary>
public sealed class LifeIncreaser : BaseBubbleComponent
{
    [Authored] public short Life;

    public override void DoAction(Bubble bubble, object?[] args) => bubble.Life += Life;
}
