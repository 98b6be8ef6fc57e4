using System.Numerics;

namespace Zorpa;

/// <summary>Part of a canvas that follows a point of the world.</summary>
public class PivotUI : Component
{
    private SceneObject? _pivot;
    private Vector3 _offset;

    /// <summary>It moves there with the next <see cref="RepositionPosition"/>.</summary>
    /// <param name="offset">As the pivot sees it: it turns and grows with that.</param>
    public void SetPivot(SceneObject pivot, Vector3 offset) => (_pivot, _offset) = (pivot, offset);

    public virtual void RepositionPosition()
    {
        if (_pivot.Exists()) Transform.Position = _pivot.Transform.ToWorld(_offset) with { Z = Transform.Position.Z };
    }
}
