using System.Numerics;

namespace Zorpa;

/// <summary>Flies an effect along a curve and hides it.</summary>
public class BezierRectEffectMover : Component
{
    private const int STATION_COUNT = 7;

    /// <summary>How far the way bends to its right, in world units.</summary>
    [Authored] protected float _curveOffset;

    /// <summary>The share of the way at which it bends.</summary>
    [Authored] protected float _curvePoint;

    [Authored] protected Ease _easeType;
    [Authored] protected float _moveTime;
    [Authored] protected float _totalTime;

    public float MoveTime => _moveTime;

    /// <summary>The flight, and what the effect still does where it has arrived.</summary>
    public float TotalTime => _totalTime;

    /// <summary>Where in the world it is at home.</summary>
    public Vector3 OriginPosition { get; set; }

    /// <summary>From home, where it waits again afterwards.</summary>
    public void Move(Vector3 destination)
    {
        Fly(OriginPosition, destination);
        Util.DelayedAction(() =>
        {
            Object.IsActive = false;
            Transform.Position = OriginPosition;
        }, _totalTime);
    }

    public void Move(Vector3 start, Vector3 end)
    {
        Fly(start, end);
        Util.DelayedAction(() => Object.IsActive = false, _totalTime);
    }

    private void Fly(Vector3 start, Vector3 end)
    {
        // Placed first, or a trail would begin where the last flight ended.
        Transform.Position = start;
        Object.IsActive = true;
        var wayPoint = Zorpa.Move.GetWayPoint(start, end, _curvePoint, _curveOffset);
        Zorpa.Move.BezierMoveObject(Object, _moveTime, start, wayPoint, end, Vector3.Zero, STATION_COUNT, _easeType);
    }
}
