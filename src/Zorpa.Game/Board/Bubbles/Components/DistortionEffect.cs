namespace Zorpa;

/// <summary>The air around the bubble is bent for a moment, when its template has something for that.</summary>
public sealed class DistortionEffect : BaseBubbleComponent
{
    private const float Lag = 0.3f;

    public override void DoAction(Bubble bubble, object?[] args) =>
        bubble.DelayedAction(() => bubble.Object.Find<DistortionHelper>(withInactive: true)?.Play(), DelayOf(args) + Lag);
}
