namespace Zorpa;

/// <summary>Tells the nearest listener, once, that a state of the animator on this object has ended.</summary>
public sealed class DefaultAnimationEndTrigger : Component
{
    [Authored] public string State { get; set; } = "";
    private bool _isEnded;

    protected override void OnUpdate()
    {
        if (_isEnded || Object.Get<Animator>() is not { } animator || animator.State != State || animator.Progress < 1) return;
        _isEnded = true;
        (Object.Get<IAnimationOnEnd>() ?? Object.FindAbove<IAnimationOnEnd>())?.OnEnd();
    }
}
