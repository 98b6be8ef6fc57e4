namespace Zorpa;

/// <summary>An effect that plays a clip when it starts.</summary>
public sealed class AnimatedEffectIdentifier : EffectIdentifier
{
    private BaseAnimatingSprite? _animatingSprite;
    [Authored] private string _animName = "";

    public override void Simulate()
    {
        base.Simulate();
        _animatingSprite?.PlayAnimation(_animName);
    }

    protected override void OnCreated() => _animatingSprite = Object.Get<BaseAnimatingSprite>();
}
