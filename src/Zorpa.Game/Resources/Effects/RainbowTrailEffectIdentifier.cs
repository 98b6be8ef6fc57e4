using System.Numerics;

namespace Zorpa;

/// <summary>The flash from a rainbow to a bubble: three ribbons, one after the other.</summary>
public sealed class RainbowTrailEffectIdentifier : EffectIdentifier
{
    /// <summary>Seconds from one to the next.</summary>
    private const float Gap = 0.1f;

    [Authored] private SceneObject _trail1 = null!;
    [Authored] private SceneObject _trail2 = null!;
    [Authored] private SceneObject _trail3 = null!;
    private Vector3 _finalDest;
    private float _timer;

    public void SetTime(float time) => _timer = time;

    public void SetEffectPos(Vector3 startPos, Vector3 destsPos)
    {
        Transform.Position = startPos;
        _finalDest = destsPos;
        TrailPart.Place(_trail1, startPos, destsPos);
        TrailPart.Place(_trail2, startPos, destsPos);
        TrailPart.Place(_trail3, startPos, destsPos);
    }

    public override void Simulate()
    {
        base.Simulate();
        TrailPart.Fly(_trail1, _finalDest, _timer).Then(OnCompleteTrail1);
        TrailPart.Fly(_trail2, _finalDest, _timer).Delay(Gap).Then(OnCompleteTrail2);
        TrailPart.Fly(_trail3, _finalDest, _timer).Delay(2 * Gap).Then(OnCompleteTrail3);
    }

    public void OnCompleteTrail1() => _trail1.IsActive = false;
    public void OnCompleteTrail2() => _trail2.IsActive = false;
    public void OnCompleteTrail3() => _trail3.IsActive = false;
}
