namespace Zorpa;

/// <summary>Flies from what was popped to a goal or a gauge.</summary>
[Later("the flight")]
public class MissionTrail : Component
{
    [Authored] protected float _curveOffsetMin;
    [Authored] protected float _curveOffsetMax;
    [Authored] protected float _curvePointMin;
    [Authored] protected float _curvePointMax;

    public void Move(System.Numerics.Vector3 point, float moveTime) { }
}
