namespace Zorpa;

/// <summary>A bubble that was taken off its cell comes back there.</summary>
public sealed class Revivor : BaseBubbleComponent
{
    [Authored] public short ReviveLife = 1;

    public override void DoAction(Bubble bubble, object?[] args)
    {
        if (bubble.ParentCell is not { } cell || cell.HasBubble(bubble)) return;
        bubble.Life = ReviveLife;
        cell.PushBubble(bubble);
    }
}
