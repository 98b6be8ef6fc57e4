using System.Numerics;

namespace Zorpa;

/// <summary>How skills draw a bubble to one place: past a point beside the way, and turning.</summary>
public static class AbsorbFlight
{
    private const float CURVE_POINT = 0.8f;
    private const float CURVE_OFFSET = 2;
    private const int Stations = 7;
    private const float Turn = 60;

    public static void Start(Bubble bubble, Vector3 end, float time)
    {
        var start = bubble.Transform.Position;
        var wayPoint = Move.GetWayPoint(start, end, CURVE_POINT, CURVE_OFFSET);
        var turn = new Vector3(0, 0, RandomHelper.GetRandomOneOfThem(-Turn, Turn));
        Move.BezierMoveObject(bubble.Object, time, start, wayPoint, end, Vector3.Zero, Stations, Ease.Linear);
        Move.RotateLinear(new RotateInfo(bubble.Object, turn, Vector3.Zero, time));
    }
}
