namespace Zorpa;

/// <summary>The bubble does what it does when nothing happens.</summary>
public sealed class IdlePlayer : BaseBubbleComponent
{
    public override void DoAction(Bubble bubble, object?[] args) => bubble.PlayAnimation(Bubble.BubbleAnimation.Idle(bubble.Life));
}
