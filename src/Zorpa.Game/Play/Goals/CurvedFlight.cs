using System.Numerics;

namespace Zorpa;

/// <summary>
/// How trails, coins and rainbows cross the board: past a point beside the straight way, now on this side, now on that.
/// The point lies at a share of the way, and so far beside it.
/// </summary>
public readonly record struct CurvedFlight(float PointMin, float PointMax, float OffsetMin, float OffsetMax)
{
    private const int Stations = 7;

    /// <param name="looksAhead">Its head points to where it flies; otherwise it stays upright.</param>
    public void Start(SceneObject thing, Vector3 destination, float time, bool looksAhead = true, Ease ease = Ease.Linear)
    {
        var start = thing.Transform.Position;
        var way = destination - start;
        var side = RandomHelper.Random(0f, 1f) > 0.5f ? Vector3.UnitZ : -Vector3.UnitZ;
        // What is there already has no side.
        var beside = way == Vector3.Zero ? Vector3.Zero : Vector3.Cross(Vector3.Normalize(way), side);
        var wayPoint = start + way * RandomHelper.Random(PointMin, PointMax) + beside * RandomHelper.Random(OffsetMin, OffsetMax);
        var lookAt = looksAhead ? Vector3.UnitY : Vector3.Zero;
        Move.BezierMoveObject(thing, time, start, wayPoint, destination, lookAt, Stations, ease);
    }
}
