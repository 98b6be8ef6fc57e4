namespace Zorpa;

/// <summary>Takes a life, and shows it.</summary>
public sealed class DecreaseLifeWithAnim : BaseBubbleComponent
{
    public override void DoAction(Bubble bubble, object?[] args)
    {
        var life = --bubble.Life;
        bubble.DelayedAction(() => bubble.PlayAnimation(Bubble.BubbleAnimation.Pop(life)), (float)args[0]!);
    }
}
