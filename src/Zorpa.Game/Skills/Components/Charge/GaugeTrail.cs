using System.Numerics;

namespace Zorpa;

/// <summary>A light that flies from the board to a gauge above it.</summary>
public static class GaugeTrail
{
    /// <summary>What it leaves behind is gone by then.</summary>
    private const float LifeTime = 5;

    public static void Fly(string effectName, Vector3 end, float time)
    {
        var trail = EffectFactory.Instance.InstantiateEffect(effectName);
        trail.SetPosition(Game.Grid.Transform.Position);
        trail.SimulateNCollect(LifeTime);
        Move.MoveLinear(new MoveInfo(trail.Object, end with { Z = trail.Transform.Position.Z }, time));
    }
}
