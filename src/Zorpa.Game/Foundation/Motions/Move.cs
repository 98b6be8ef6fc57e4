using System.Collections;
using System.Numerics;

namespace Zorpa;

/// <summary>
/// Motions in game time. What is called Do… gives back the steps for the caller to run; its twin runs them itself.
/// </summary>
public sealed partial class Move : SingletonSceneObject<Move>
{
    public static void MoveLinear(MoveInfo info) => Util.Run(DoMoveLinear(info));

    public static void MoveLinear(IReadOnlyList<MoveInfo> infos) => Util.Run(DoMoveLinear(infos));

    public static void MoveEaseInOut(MoveInfo info) => Util.Run(DoMoveEaseInOut(info));

    public static IEnumerator DoMoveLinear(MoveInfo info) => Straight(info, info.isLocalPos, static share => share);

    public static IEnumerator DoMoveLinear(IReadOnlyList<MoveInfo> infos) => OneAfterAnother(infos.Select(DoMoveLinear));

    public static IEnumerator DoMoveEaseInOut(MoveInfo info) => Straight(info, info.isLocalPos, Smooth);

    /// <summary>Beside its parent, faster and faster.</summary>
    public static IEnumerator MoveLinearSquare(MoveInfo info) => Straight(info, isLocal: true, static share => share * share);

    /// <summary>Beside its parent. It waits for a tenth of the time, darts off and slows down.</summary>
    public static IEnumerator MoveLinearInverseSquare(MoveInfo info) =>
        Straight(info, isLocal: true, static share => (float)Math.Log10(share * 10.0));

    /// <summary>After somebody who may be moving too. When that one is gone, it arrives where he was last.</summary>
    public static IEnumerator MoveLinearToTransform(MoveInfoForTransfrom info)
    {
        var (moving, place) = (info.movingObject, MotionProperty.Position(info.isLocalPos));
        if (!moving.Exists()) yield break;
        var watch = new GameWatch();
        var from = place.Get(moving.Transform);
        var goal = from;
        do
        {
            yield return null;
            if (!moving.Exists()) yield break;
            place.Set(moving.Transform, Vector3.Lerp(from, Goal(), watch.ShareOf(info.moveTime)));
        }
        while (!watch.HasPassed(info.moveTime));
        yield return null;
        if (!moving.Exists()) yield break;
        place.Set(moving.Transform, Goal());
        info.callback?.Invoke();

        Vector3 Goal() => info.to.Object.Exists() ? goal = place.Get(info.to) : goal;
    }

    /// <summary>Both take the other's place.</summary>
    public static void Switch(SceneObject first, SceneObject second, float time)
    {
        var (firstPlace, secondPlace) = (first.Transform.Position, second.Transform.Position);
        MoveLinear(new MoveInfo(first, secondPlace, time));
        MoveLinear(new MoveInfo(second, firstPlace, time));
    }

    private static float Smooth(float share) => Ease.Smooth.At(share);

    private static IEnumerator Straight(MoveInfo info, bool isLocal, Func<float, float> timing) =>
        new Motion(info.movingObject, MotionProperty.Position(isLocal), info.to, info.moveTime)
        {
            Timing = timing,
            Callback = info.callback,
        }.Run();

    /// <summary>Each starts in the very step in which the one before has ended.</summary>
    private static IEnumerator OneAfterAnother(IEnumerable<IEnumerator> motions)
    {
        foreach (var motion in motions)
            while (motion.MoveNext()) yield return motion.Current;
    }
}
