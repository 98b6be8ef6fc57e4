using System.Numerics;

namespace Zorpa;

/// <summary>Turns the bubble by a sixth: it swings too far, then back, and comes to rest. New ones wait for a turn.</summary>
public sealed class ViewRotatorPunch : BaseBubbleComponent
{
    [Authored] public float RotateTime1 = 0.3f;
    [Authored] public Vector3 PunchAnglel1 = new(0, 0, -90);
    [Authored] public float RotateTime2 = 0.165f;
    [Authored] public Vector3 PunchAnglel2 = new(0, 0, -50);
    [Authored] public float RotateTime3 = 0.165f;
    [Authored] public Vector3 PunchAnglel3 = new(0, 0, -60);

    public override void DoAction(Bubble bubble, object?[] args)
    {
        if (bubble.Turn < 1) return;
        var seen = bubble.Transform.LocalEulerAngles;
        // The last turn may still be under way when players are quick.
        var angles = seen with { Z = seen.Z + MathF.IEEERemainder(bubble.AngleAtRest - seen.Z, 360) };
        bubble.Swing(
            Move.DoRotateEaseInOut(
            [
                Swing(seen, angles + PunchAnglel1, RotateTime1),
                Swing(angles + PunchAnglel1, angles + PunchAnglel2, RotateTime2),
                Swing(angles + PunchAnglel2, angles + PunchAnglel3, RotateTime3),
            ]),
            angles.Z + PunchAnglel3.Z);

        RotateInfo Swing(Vector3 from, Vector3 to, float time) =>
            new(bubble.Object, to, from, time * Game.ActionTimeScale, isLocal: true);
    }
}
