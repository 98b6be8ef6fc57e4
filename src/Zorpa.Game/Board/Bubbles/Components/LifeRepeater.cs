namespace Zorpa;

/// <summary>A bubble without lives gets all of them back.</summary>
public sealed class LifeRepeater : BaseBubbleComponent
{
    [Authored] public short MaxLife;

    public override void DoAction(Bubble bubble, object?[] args)
    {
        if (bubble.Life < 1) bubble.Life = MaxLife;
    }
}
