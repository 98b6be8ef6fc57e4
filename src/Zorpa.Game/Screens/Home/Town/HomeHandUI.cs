using System.Numerics;

namespace Zorpa;

/// <summary>A hand that points at a place of the town.</summary>
[Bundleable("Home_UI_Hand")]
public sealed class HomeHandUI : BaseUI
{
    [Authored] private SceneObject _handObj = null!;

    public void SetHandObjPos(Vector3 worldPosition) => _handObj.Transform.Position = worldPosition;
}
