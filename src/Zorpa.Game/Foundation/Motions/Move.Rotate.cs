using System.Collections;

namespace Zorpa;

public sealed partial class Move
{
    public static void RotateLinear(RotateInfo info) => Util.Run(DoRotateLinear(info));

    public static void RotateEaseInOut(RotateInfo info) => Util.Run(DoRotateEaseInOut(info));

    public static void RotateEaseInOut(IReadOnlyList<RotateInfo> infos) => Util.Run(DoRotateEaseInOut(infos));

    /// <summary>Turns for the whole time once the delay is over.</summary>
    public static IEnumerator DoRotateLinear(RotateInfo info) => Turn(info).Run();

    /// <summary>The delay is part of the time: the turn begins where it would be by then.</summary>
    public static IEnumerator DoRotateEaseInOut(RotateInfo info) =>
        (Turn(info) with { Timing = Smooth, RunsWhileDelayed = true }).Run();

    public static IEnumerator DoRotateEaseInOut(IReadOnlyList<RotateInfo> infos) => OneAfterAnother(infos.Select(DoRotateEaseInOut));

    private static Motion Turn(RotateInfo info) =>
        new(info.rotateObject, MotionProperty.Angles(info.isLocal), info.destAngle, info.rotateTime)
        {
            From = info.originAngle,
            Delay = info.delayTime,
            Callback = info.callback,
        };
}
