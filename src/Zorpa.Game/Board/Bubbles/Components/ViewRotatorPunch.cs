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
        var angles = bubble.Transform.LocalEulerAngles;
        Move.RotateEaseInOut(
        [
            Swing(Vector3.Zero, PunchAnglel1, RotateTime1),
            Swing(PunchAnglel1, PunchAnglel2, RotateTime2),
            Swing(PunchAnglel2, PunchAnglel3, RotateTime3),
        ]);

        RotateInfo Swing(Vector3 from, Vector3 to, float time) =>
            new(bubble.Object, angles + to, angles + from, time * Game.ActionTimeScale, isLocal: true);
    }
}
