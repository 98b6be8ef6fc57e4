using System.Collections;
using System.Numerics;

namespace Zorpa;

public sealed partial class Move
{
    /// <summary>Through the world, bending to the side. The callback comes when the time is over, whatever became of the thing.</summary>
    public static void CurvedMove(MoveInfo info, int count) => CurvedMoveWithRate(info, 1, count);

    public static void CurvedMoveWithRate(MoveInfo info, float bendRate, int count)
    {
        if (!info.movingObject.Exists()) return;
        var tween = Curve(info.movingObject, info.movingObject.Transform.Position, info.to, info.moveTime, count, bendRate);
        if (info.callback is not { } callback) return;
        Util.DelayedAction(() =>
        {
            // Whoever is called finds the thing at the end of its way, and may put it elsewhere.
            tween?.Advance();
            callback();
        }, info.moveTime);
    }

    /// <summary>A bend rate of 1 leads the way past a point as far beside the straight line as half of its length.</summary>
    public static void CurvedMove(SceneObject? thing, Vector3 start, Vector3 destination, float time, int count, float bendRate) =>
        Curve(thing, start, destination, time, count, bendRate);

    /// <summary>
    /// Along so many points of a curve, evenly. With a direction it looks towards what lies there behind its last point.
    /// </summary>
    public static void BezierMoveObject(
        SceneObject? thing, float time, Vector3 start, Vector3 wayPoint, Vector3 last, Vector3 lookAt, int count, Ease ease) =>
        Curve(thing, time, start, wayPoint, last, lookAt, count, ease);

    public static Vector3 GetBezierPositionByTime(float t, Vector3 start, Vector3 wayPoint, Vector3 last)
    {
        t = Math.Clamp(t, 0, 1);
        return Vector3.Lerp(Vector3.Lerp(start, wayPoint, t), Vector3.Lerp(wayPoint, last, t), t);
    }

    /// <summary>A way point at a share of the straight way, and so far to the right of it. What is there already has no side.</summary>
    public static Vector3 GetWayPoint(Vector3 start, Vector3 last, float share, float offset)
    {
        var way = last - start;
        var beside = way == Vector3.Zero ? Vector3.Zero : Vector3.Cross(Vector3.Normalize(way), Vector3.UnitZ);
        return start + way * share + beside * offset;
    }

    /// <summary>Keeps the head of a thing towards a point, and turns it back in the end.</summary>
    public static IEnumerator LookAt(SceneObject thing, Vector3 point, float time)
    {
        var watch = new GameWatch();
        var before = thing.Transform.Rotation;
        while (thing.Exists() && !watch.HasPassed(time))
        {
            var way = point - thing.Transform.Position;
            if (way != Vector3.Zero) thing.Transform.EulerAngles = FromUpTo(Vector3.Normalize(way)).ToEulerAngles() with { X = 0 };
            yield return null;
        }
        if (thing.Exists()) thing.Transform.Rotation = before;
    }

    private static Tween? Curve(SceneObject? thing, Vector3 start, Vector3 destination, float time, int count, float bendRate)
    {
        var way = destination - start;
        var side = start.X < destination.X ? Vector3.UnitZ : -Vector3.UnitZ;
        var wayPoint = start + way / 2 + Vector3.Cross(way, side) / 2 * bendRate;
        return Curve(thing, time, start, wayPoint, destination, Vector3.Zero, count, Ease.Linear);
    }

    private static Tween? Curve(
        SceneObject? thing, float time, Vector3 start, Vector3 wayPoint, Vector3 last, Vector3 lookAt, int count, Ease ease)
    {
        if (!thing.Exists()) return null;
        var stations = new Vector3[count + 1];
        for (var i = 0; i < count; i++) stations[i] = GetBezierPositionByTime((float)i / count, start, wayPoint, last);
        stations[count] = last;
        if (lookAt != Vector3.Zero) Util.Run(LookAt(thing, last + lookAt * 0.5f, time));
        return Tween.Move(thing.Transform, Route.Through(stations), time).Ease(ease);
    }

    /// <summary>The shortest turn that brings the up axis onto a direction.</summary>
    private static Quaternion FromUpTo(Vector3 direction) => direction == -Vector3.UnitY
        ? new Quaternion(0, 0, 1, 0)
        : Quaternion.Normalize(new Quaternion(Vector3.Cross(Vector3.UnitY, direction), 1 + direction.Y));
}
