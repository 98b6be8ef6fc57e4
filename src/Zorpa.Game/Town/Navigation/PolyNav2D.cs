using System.Numerics;

namespace Zorpa;

/// <summary>The ground on which visitors walk, as it is now: who changes the town asks for a new map.</summary>
public sealed class PolyNav2D : SingletonSceneObject<PolyNav2D>
{
    /// <summary>How far visitors stay away from every edge.</summary>
    private const float RadiusOffset = 0.1f;

    /// <summary>Who is dropped that near something means it.</summary>
    private const float DetectOffset = 0.5f;

    private const float TopZ = 0, BottomZ = -40;

    private readonly Dictionary<PolyMapType, PolyMap> _maps = [];
    private List<PolyNavMovable> _navMovables = [];
    private List<Polygon> _targets = [];
    private (float Bottom, float Top) _height;

    public void GenerateMap()
    {
        _navMovables = Host.Scenes.FindAll<PolyNavMovable>();
        var obstacles = Host.Scenes.FindAll<PolyNavObstacle>();
        foreach (var type in Enum.GetValues<PolyMapType>())
        {
            _maps[type] = new PolyMap(
                from one in _navMovables where one.MapType == type select one.ToPolygon().Inflate(-RadiusOffset),
                from one in obstacles where one.MapType == type select one.ToPolygon().Inflate(RadiusOffset));
        }
        _targets = [.. _maps.Values.SelectMany(map => map.ObstaclePolygons).Select(polygon => polygon.Inflate(DetectOffset))];
        if (_navMovables.Count == 0) return;
        var grounds = _navMovables.ConvertAll(one => one.ToPolygon().Bounds);
        _height = (grounds.Min(ground => ground.Min.Y), grounds.Max(ground => ground.Max.Y));
    }

    /// <summary>Null before the first <see cref="GenerateMap"/>.</summary>
    public PolyMap? GetPolyMap(PolyMapType mapType) => _maps.GetValueOrDefault(mapType);

    /// <summary>The piece of ground at that point; empty when there is none.</summary>
    public string GetNavId(Vector2 point) =>
        _maps.Values.SelectMany(map => map.MovablePolygons).FirstOrDefault(ground => ground.Contains(point))?.NavId ?? "";

    public PolyMapType GetMapTypeFromNavId(string navId) => GetNavMovableWithNavId(navId)?.MapType ?? PolyMapType.Road;

    public PolyNavMovable? GetNavMovableWithNavId(string navId) => _navMovables.Find(one => one.NavId == navId);

    /// <summary>The decoration at that point or near it; empty when there is none.</summary>
    public string GetDecoId(Vector2 point) => _targets.Find(one => one.DecoId != "" && one.Contains(point))?.DecoId ?? "";

    /// <summary>The same for a place that is still free.</summary>
    public string GetSpotId(Vector2 point) => _targets.Find(one => one.SpotId != "" && one.Contains(point))?.SpotId ?? "";

    /// <summary>
    /// A piece of ground where one more visitor has room. When all are full it is any of them, the larger the likelier; empty
    /// when there is no ground at all.
    /// </summary>
    public string GetRandomNavId()
    {
        var all = _navMovables.SelectMany(one => Enumerable.Repeat(one.NavId, one.CharacterCount)).ToList();
        var free = all.ToList();
        foreach (var character in Home.Characters?.GetAllHomeCharacters() ?? []) free.Remove(character.GetNavId());
        var slots = free.Count > 0 ? free : all;
        return slots.Count > 0 ? slots[Host.Random.Next(slots.Count)] : "";
    }

    /// <summary>Who stands lower stands nearer.</summary>
    public Vector3 GetNavPosition(Vector2 point) => new(point, GetDepth(point.Y));

    public float GetDepth(float y)
    {
        var (bottom, top) = _height;
        return top > bottom ? float.Lerp(BottomZ, TopZ, Math.Clamp((y - bottom) / (top - bottom), 0, 1)) : TopZ;
    }
}
