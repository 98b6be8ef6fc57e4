namespace Zorpa;

/// <summary>The comet from a super bomb to a bubble.</summary>
public sealed class SuperBombTrailEffectIdentifier : TrailEffectIdentifier
{
    [Authored] private SceneObject _trail1 = null!;

    protected override SceneObject[] Parts => [_trail1];

    public override void Simulate()
    {
        base.Simulate();
        Fly(_trail1);
    }
}
