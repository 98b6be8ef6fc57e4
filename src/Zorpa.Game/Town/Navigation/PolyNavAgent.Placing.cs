using System.Numerics;

namespace Zorpa;

// Where a visitor is put: on the ground, and not into somebody else.
public sealed partial class PolyNavAgent
{
    /// <summary>Clockwise, as all obstacles.</summary>
    private static readonly Vector2[] OctagonDirections =
        [.. Enumerable.Range(0, 8).Select(i => Vector2.Transform(Vector2.UnitX, Matrix3x2.CreateRotation(-i * MathF.PI / 4)))];

    /// <summary>Somewhere in the town where there is room.</summary>
    public void SetRandomPosition()
    {
        var navId = _navManager.GetRandomNavId();
        if (_navManager.GetNavMovableWithNavId(navId) is not { } ground) return;
        (_navId, MapType) = (navId, ground.MapType);
        CurrentPosition = CurrentNavMap!.GetRandomPoint(navId) ?? CurrentPosition;
        RenewPositionToValidPointAvoidCharacter();
    }

    /// <summary>On the nearer side where there is ground, and no further back than the other one.</summary>
    public void StandBeside(PolyNavAgent other, float distance)
    {
        var side = CurrentPosition.X < other.CurrentPosition.X ? -distance : distance;
        foreach (var way in new[] { side, -side })
        {
            var place = other.CurrentPosition + new Vector2(way, 0);
            if (other.CurrentNavMap?.PointIsValid(place) is not true) continue;
            MoveTo(place);
            return;
        }
    }

    /// <summary>On the player's side of something, wherever there is room.</summary>
    public void StandBefore(Vector2 thing) => StandAt(thing - Vector2.UnitY);

    /// <summary>So far away from something: best on the player's left, or wherever there is room.</summary>
    public void StandApart(Vector2 thing, float distance)
    {
        var others = GetOtherAgentObstacles();
        var places = Array.ConvertAll(OctagonDirections, direction => thing + direction * distance).OrderBy(place => place.Y + place.X / 2);
        StandAt(places.FirstOrDefault(IsFree, thing - new Vector2(0, distance)));

        bool IsFree(Vector2 place) =>
            Enum.GetValues<PolyMapType>().Any(type => _navManager.GetPolyMap(type)?.PointIsValid(place, others) is true);
    }

    /// <summary>There, or where there is room near by.</summary>
    public void StandAt(Vector2 place)
    {
        CurrentPosition = place;
        RenewPositionToValidPointAvoidCharacterIgnoreMapType();
    }

    /// <summary>In somebody's hand, above all who stand. It stands again as soon as it has a <see cref="CurrentPosition"/>.</summary>
    public void PutInTheAir(Vector3 place)
    {
        Transform.Position = place;
        _picture?.Order = Ground.InTheAir;
    }

    /// <summary>It may stand on other ground than before.</summary>
    public void RenewNavId() => RenewNavId(_navManager.GetNavId(CurrentPosition));

    public void RenewNavId(string navId)
    {
        _navId = navId;
        MapType = _navManager.GetMapTypeFromNavId(navId);
        if (_navManager.GetNavMovableWithNavId(navId) is not { } ground) return;
        OnChangeNavId?.Invoke(ground.ShadowOrder);
        RenewPosition();
    }

    /// <summary>Its height decides who stands nearer.</summary>
    public void RenewPosition() => CurrentPosition = CurrentPosition;

    public void RenewPositionToValidPointAvoidCharacter() => RenewPositionToValidPointAvoidCharacterIgnoreMapTypeIn(MapType);

    public void RenewPositionToValidPointAvoidCharacterIgnoreMapTypeIn(PolyMapType mapType) =>
        MoveTo(FindRoom(mapType, GetOtherAgentObstacles()));

    /// <summary>On whichever map there is room nearer by.</summary>
    public void RenewPositionToValidPointAvoidCharacterIgnoreMapType()
    {
        var others = GetOtherAgentObstacles();
        var (building, road) = (FindRoom(PolyMapType.Building, others), FindRoom(PolyMapType.Road, others));
        MoveTo(DistanceTo(building) <= DistanceTo(road) ? building : road);
    }

    /// <summary>The decoration on which it was put; empty when there is none.</summary>
    public string PointIsDecoObstacle() => _navManager.GetDecoId(CurrentPosition);

    /// <summary>The free place on which it was put; empty when there is none.</summary>
    public string PointIsSpotObstacle() => _navManager.GetSpotId(CurrentPosition);

    public Polygon GetAgentObstacle()
    {
        var center = CurrentPosition;
        return new Polygon(Array.ConvertAll(OctagonDirections, direction => center + direction * AvoidRadius));
    }

    public Polygon[] GetOtherAgentObstacles() =>
        [.. NavAgentList.Where(agent => agent != this).Select(agent => agent.GetAgentObstacle())];

    /// <summary>Here, if it can stay, or the nearest free place. Where all is full it stands closer to others.</summary>
    private Vector2? FindRoom(PolyMapType mapType, Polygon[] others)
    {
        if (_navManager.GetPolyMap(mapType) is not { } map) return null;
        var point = CurrentPosition;
        if (map.PointIsValid(point, others)) return point;
        if (map.GetCloserEdgePoint(point, others) is { } free) return free;
        return map.PointIsValid(point) ? point : map.GetCloserEdgePoint(point);
    }

    private float DistanceTo(Vector2? place) =>
        place is { } point ? Vector2.Distance(CurrentPosition, point) : float.PositiveInfinity;

    private void MoveTo(Vector2? place)
    {
        CurrentPosition = place ?? CurrentPosition;
        RenewNavId();
    }
}
