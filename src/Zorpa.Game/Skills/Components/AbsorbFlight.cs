using System.Numerics;

namespace Zorpa;

/// <summary>How skills draw bubbles to one place: past a point beside the way, and turning.</summary>
public static class AbsorbFlight
{
    private const float CURVE_POINT = 0.8f;
    private const float CURVE_OFFSET = 2;
    private const int Stations = 7;
    private const float Turn = 60;

    /// <summary>What has arrived is seen for a moment.</summary>
    private const float ArrivalTime = 0.2f;

    /// <summary>Takes the cells' bubbles, and says for each after how many seconds it can go.</summary>
    /// <param name="holdTime">Seconds until the first one flies.</param>
    /// <param name="sequenceTime">Seconds until all fly.</param>
    /// <param name="motionTime">Seconds until all are there.</param>
    public static List<(Bubble Bubble, float Time)> Start(List<Cell> cells, Vector3 end, float holdTime, float sequenceTime, float motionTime)
    {
        var flightTime = motionTime - sequenceTime;
        return [.. cells.Select((cell, i) =>
        {
            var start = holdTime + (sequenceTime - holdTime) * i / cells.Count;
            Game.Pops.PlayCellBombEffectForSkill(cell.Pos3, start);
            var bubble = cell.PickBubbleIgnorePickable()!;
            bubble.SetSort(SortingLayer.ONINGAMEUI);
            bubble.Select();
            bubble.DelayedAction(() => Fly(bubble, end, flightTime), start);
            return (bubble, start + flightTime + ArrivalTime);
        })];
    }

    private static void Fly(Bubble bubble, Vector3 end, float time)
    {
        var start = bubble.Transform.Position;
        var wayPoint = Move.GetWayPoint(start, end, CURVE_POINT, CURVE_OFFSET);
        var turn = new Vector3(0, 0, RandomHelper.GetRandomOneOfThem(-Turn, Turn));
        Move.BezierMoveObject(bubble.Object, time, start, wayPoint, end, Vector3.Zero, Stations, Ease.Linear);
        Move.RotateLinear(new RotateInfo(bubble.Object, turn, Vector3.Zero, time));
    }
}
