namespace Zorpa;

/// <summary>The bubble plays a clip, some time after the moment's own delay.</summary>
public sealed class AnimationPlayer : BaseBubbleComponent
{
    [Authored] private string _animationName = "";
    [Authored] public float DelayTime;

    public override void DoAction(Bubble bubble, object?[] args) =>
        bubble.DelayedAction(() => bubble.PlayAnimation(_animationName), DelayOf(args) + DelayTime);
}
