using System.Numerics;

namespace Zorpa;

/// <summary>The comet from a super bomb to a bubble.</summary>
public sealed class SuperBombTrailEffectIdentifier : EffectIdentifier
{
    [Authored] private SceneObject _trail1 = null!;
    private Vector3 _finalDest;
    private float _timer;

    public void SetTime(float time) => _timer = time;

    public void SetEffectPos(Vector3 start, Vector3 dest)
    {
        Transform.Position = start;
        _finalDest = dest;
        TrailPart.Place(_trail1, start, dest);
    }

    public override void Simulate()
    {
        base.Simulate();
        TrailPart.Fly(_trail1, _finalDest, _timer);
    }
}
