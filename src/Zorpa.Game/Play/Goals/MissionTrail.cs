using System.Numerics;

namespace Zorpa;

/// <summary>Flies from what was popped to a goal or a gauge.</summary>
public class MissionTrail : CurvedTrail
{
    public void Move(SceneObject target, float moveTime) => Fly(target.Transform.Position, moveTime);

    public void Move(Vector3 point, float moveTime) => Fly(point, moveTime);
}
