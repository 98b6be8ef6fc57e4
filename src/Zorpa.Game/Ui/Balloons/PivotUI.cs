using System.Numerics;

namespace Zorpa;

/// <summary>Part of a canvas that follows a point of the world.</summary>
[Later("following")]
public class PivotUI : Component
{
    public void SetPivot(SceneObject pivot, Vector3 offset) { }

    public void RepositionPosition() { }
}
