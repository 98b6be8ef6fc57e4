/*
 * Runs changes of size as Motion steps, either through Util.Run or handed to the caller to run.
 * The start is the size the thing has at its first step; originScale isn't read.
 */
using System.Collections;

namespace Zorpa;

public sealed partial class Move
{
    public static void ScaleLinear(ScaleInfo info) => Util.Run(DoScaleLinear(info));

    public static IEnumerator DoScaleLinear(ScaleInfo info) =>
        new Motion(info.scaleObject, MotionProperty.Scale, info.destScale, info.scaleTime) { Callback = info.callback }.Run();

    /// <summary>To the size and back, half of the time each.</summary>
    public static IEnumerator ScalePunch(ScaleInfo info)
    {
        if (!info.scaleObject.Exists()) yield break;
        var half = info.scaleTime * 0.5f;
        // Read before the first step changes it, as the way back ends here.
        var before = info.scaleObject.Transform.LocalScale;
        var there = new Motion(info.scaleObject, MotionProperty.Scale, info.destScale, half);
        // Only the way back carries the callback, so it comes once, at the end. Without a From it
        // starts where the first half stopped.
        var back = there with { To = before, Callback = info.callback };
        var both = OneAfterAnother([there.Run(), back.Run()]);
        while (both.MoveNext()) yield return both.Current;
    }
}
