namespace Zorpa;

/// <summary>The flash from a rainbow to a bubble: three ribbons, one after the other.</summary>
public sealed class RainbowTrailEffectIdentifier : TrailEffectIdentifier
{
    /// <summary>Seconds from one to the next.</summary>
    private const float Gap = 0.1f;

    [Authored] private SceneObject _trail1 = null!;
    [Authored] private SceneObject _trail2 = null!;
    [Authored] private SceneObject _trail3 = null!;

    protected override SceneObject[] Parts => [_trail1, _trail2, _trail3];

    public override void Simulate()
    {
        base.Simulate();
        Fly(_trail1).Then(OnCompleteTrail1);
        Fly(_trail2).Delay(Gap).Then(OnCompleteTrail2);
        Fly(_trail3).Delay(2 * Gap).Then(OnCompleteTrail3);
    }

    public void OnCompleteTrail1() => _trail1.IsActive = false;
    public void OnCompleteTrail2() => _trail2.IsActive = false;
    public void OnCompleteTrail3() => _trail3.IsActive = false;
}
