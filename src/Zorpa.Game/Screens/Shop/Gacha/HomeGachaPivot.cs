namespace Zorpa;

/// <summary>Stays where another object is, without turning or growing with it.</summary>
public sealed class HomeGachaPivot : Component
{
    [Authored] private SceneObject _pivotTran = null!;

    protected override void OnLateUpdate() => Transform.Position = _pivotTran.Transform.Position;
}
