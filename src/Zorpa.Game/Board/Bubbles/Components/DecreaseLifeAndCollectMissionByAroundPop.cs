namespace Zorpa;

/// <summary>A pop beside the bubble takes a life, and sweets fall out.</summary>
public sealed class DecreaseLifeAndCollectMissionByAroundPop : AroundPopComponent
{
    [Authored] public int MissionCount;

    protected override void OnHit(Bubble bubble, float delay) => bubble.DelayedAction(() =>
    {
        DecreaseLifeAndCollectMission.CollectCandy(bubble, MissionCount);
        bubble.PlayAnimation(Bubble.BubbleAnimation.Pop(bubble.Life));
    }, delay);
}
