/*
 * Starts a linear turn from the bubble's present local angles to those plus RotateAnglel, and
 * hands it to the bubble.
 */
using System.Numerics;

namespace Zorpa;

/// <summary>Turns the bubble evenly, by a sixth unless told otherwise.</summary>
public sealed class ViewRotator : BaseBubbleComponent
{
    [Authored] public Vector3 RotateAnglel = new(0, 0, -60);
    [Authored] public float RotateTime = 0.3f;

    public override void DoAction(Bubble bubble, object?[] args)
    {
        var angles = bubble.Transform.LocalEulerAngles;
        var turn = new RotateInfo(bubble.Object, angles + RotateAnglel, angles, RotateTime, isLocal: true);
        // The end angle goes along as Z: from 30, the default step gives -30.
        bubble.Swing(Move.DoRotateLinear(turn), angles.Z + RotateAnglel.Z);
    }
}
