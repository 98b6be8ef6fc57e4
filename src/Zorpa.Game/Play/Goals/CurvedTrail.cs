using System.Numerics;

namespace Zorpa;

/// <summary>The base of what flies with a streak behind it.</summary>
public abstract class CurvedTrail : Component
{
    [Authored] protected float _curveOffsetMin;
    [Authored] protected float _curveOffsetMax;
    [Authored] protected float _curvePointMin;
    [Authored] protected float _curvePointMax;

    /// <summary>It was somewhere else before: no streak may join the two places.</summary>
    protected void Fly(Vector3 destination, float time)
    {
        foreach (var streak in Object.FindAll<Trail>(withInactive: true)) streak.Clear();
        new CurvedFlight(_curvePointMin, _curvePointMax, _curveOffsetMin, _curveOffsetMax).Start(Object, destination, time);
    }
}
