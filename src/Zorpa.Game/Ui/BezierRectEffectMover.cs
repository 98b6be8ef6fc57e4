/*
 * Each move switches the object on at its start, hands the flight to BezierMoveObject for
 * _moveTime, and leaves hiding it to a delayed action after _totalTime. Any time by which
 * _totalTime exceeds _moveTime is spent in sight at the end.
 */
using System.Numerics;

namespace Zorpa;

/// <summary>Flies an effect along a curve and hides it.</summary>
public class BezierRectEffectMover : Component
{
    private const int Stations = 7;

    [Authored] protected float _curveOffset;
    [Authored] protected float _curvePoint;
    [Authored] protected Ease _easeType;
    [Authored] protected float _moveTime;
    [Authored] protected float _totalTime;

    public float MoveTime => _moveTime;
    public float TotalTime => _totalTime;
    public Vector3 OriginPosition { get; set; }

    /// <summary>From its origin, where it is found again afterwards.</summary>
    public void Move(Vector3 destination)
    {
        Move(OriginPosition, destination);
        Util.DelayedAction(() => Transform.Position = OriginPosition, _totalTime);
    }

    public void Move(Vector3 start, Vector3 end)
    {
        Object.IsActive = true;
        Transform.Position = start;
        // The name is spelled out because plain Move means this class's own methods here.
        var wayPoint = Zorpa.Move.GetWayPoint(start, end, _curvePoint, _curveOffset);
        Zorpa.Move.BezierMoveObject(Object, _moveTime, start, wayPoint, end, Vector3.Zero, Stations, _easeType);
        Util.DelayedAction(() => Object.IsActive = false, _totalTime);
    }
}
