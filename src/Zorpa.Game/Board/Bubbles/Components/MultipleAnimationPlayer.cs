namespace Zorpa;

/// <summary>The bubble plays several clips, each in its time. Their sounds are heard even when it has gone by then.</summary>
public sealed class MultipleAnimationPlayer : BaseBubbleComponent
{
    [Authored] public List<AnimationInfo> AnimInfos = [];

    public override void DoAction(Bubble bubble, object?[] args)
    {
        foreach (var info in AnimInfos)
        {
            var delay = DelayOf(args) + info.DelayTime;
            if (info.SfxName != "") Util.DelayedAction(() => SoundManager.PlaySfx(info.SfxName), delay);
            bubble.DelayedAction(() => bubble.PlayAnimation(info.animationName), delay);
        }
    }
}
