namespace Zorpa;

/// <summary>A pop beside the bubble takes a life, which can be seen and heard.</summary>
public sealed class DecreaseLifeByAroundPopWithAnim : AroundPopComponent
{
    protected override void OnHit(Bubble bubble, float delay)
    {
        var life = bubble.Life;
        bubble.DelayedAction(() =>
        {
            bubble.PlayAnimation(Bubble.BubbleAnimation.Pop(life));
            bubble.PlayPopSound();
        }, delay);
    }
}
