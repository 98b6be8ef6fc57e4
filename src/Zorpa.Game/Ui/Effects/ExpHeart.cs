/*
 * Sends a heart from start to end along a curve that bends halfway.
 */
using System.Numerics;

namespace Zorpa;

/// <summary>A heart that flies in a bow and leaves a trail.</summary>
public sealed class ExpHeart : Component
{
    private const float CurveOffset = 2, CurvePoint = 0.5f;
    private const int STATION_COUNT = 7;

    public void HeartTrail(Vector3 start, Vector3 end, float time)
    {
        Transform.Position = start;
        Object.IsActive = true;
        // Cleared once the heart is at its start, so no particles of an earlier flight remain.
        // Nothing here hides the heart on arrival.
        foreach (var particles in Object.FindAll<Particles>(withInactive: true)) particles.Clear();
        var wayPoint = Move.GetWayPoint(start, end, CurvePoint, CurveOffset);
        Move.BezierMoveObject(Object, time, start, wayPoint, end, Vector3.Zero, STATION_COUNT, Ease.Linear);
    }
}
