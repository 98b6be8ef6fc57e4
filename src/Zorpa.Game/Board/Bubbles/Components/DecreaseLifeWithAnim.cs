/*
 * The life drops at once, and the clip follows after the delay.
 */
namespace Zorpa;

/// <summary>Takes a life, and shows it.</summary>
public sealed class DecreaseLifeWithAnim : BaseBubbleComponent
{
    public override void DoAction(Bubble bubble, object?[] args)
    {
        if (args is not [float delay, ..]) return;
        // Kept for the clip, since Life may change before it plays.
        var life = --bubble.Life;
        bubble.DelayedAction(() => bubble.PlayAnimation(Bubble.BubbleAnimation.Pop(life)), delay);
    }
}
