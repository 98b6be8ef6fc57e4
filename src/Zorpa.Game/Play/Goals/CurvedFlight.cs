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
        var side = RandomHelper.Random(0f, 1f) > 0.5f ? 1 : -1;
        var wayPoint = Move.GetWayPoint(
            start, destination, RandomHelper.Random(PointMin, PointMax), side * RandomHelper.Random(OffsetMin, OffsetMax));
        Move.BezierMoveObject(thing, time, start, wayPoint, destination, looksAhead ? Vector3.UnitY : Vector3.Zero, Stations, ease);
    }
}
