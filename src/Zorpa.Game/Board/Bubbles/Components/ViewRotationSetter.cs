using System.Numerics;

namespace Zorpa;

/// <summary>Turns the bubble to where it has come by its age, at once.</summary>
public sealed class ViewRotationSetter : BaseBubbleComponent
{
    [Authored] public Vector3 RotateAngle = new(0, 0, -60);

    public override void DoAction(Bubble bubble, object?[] args) => bubble.Transform.LocalEulerAngles += RotateAngle * bubble.Turn;
}
