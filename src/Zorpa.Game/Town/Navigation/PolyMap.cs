using System.Numerics;

namespace Zorpa;

/// <summary>Where one can walk and what is in the way. It needs no scene: a few polygons make a map.</summary>
public sealed class PolyMap
{
    /// <summary>Ways lead around a corner at this distance.</summary>
    private const float CornerDistance = 0.05f;

    /// <summary>Who is put beside an edge stands this far from it.</summary>
    private const float EdgeDistance = 0.1f;

    private const int TriesForRandomPoint = 12;

    private readonly Polygon[] _movables;
    private readonly Polygon[] _obstacles;
    private readonly AStar _search;

    public PolyMap(IEnumerable<Polygon> movables, IEnumerable<Polygon> obstacles)
    {
        (_movables, _obstacles, _search) = ([.. movables], [.. obstacles], new AStar(this));
        foreach (var polygon in _movables) AddNodes(polygon, isGround: true);
        foreach (var polygon in _obstacles) AddNodes(polygon, isGround: false);
        LinkNodes();
    }

    public IReadOnlyList<Polygon> MovablePolygons => _movables;
    public IReadOnlyList<Polygon> ObstaclePolygons => _obstacles;
    public List<PathNode> Nodes { get; } = [];

    /// <param name="others">What else is in the way for now.</param>
    public bool PointIsValid(Vector2 point, params ReadOnlySpan<Polygon> others) =>
        IsIn(_movables, point) && !IsIn(_obstacles, point) && !IsIn(others, point);

    /// <summary>Whether one can go from one point to the other without a turn.</summary>
    public bool CheckLos(Vector2 from, Vector2 to)
    {
        foreach (var polygon in _obstacles)
            if (polygon.IsCrossedBy(from, to)) return false;
        foreach (var polygon in _movables)
            if (polygon.IsCrossedBy(from, to)) return false;
        return true;
    }

    /// <summary>Writes the shortest way into the path, from start to end; false when there is none.</summary>
    public bool FindPath(Vector2 start, Vector2 end, List<Vector2> path)
    {
        path.Clear();
        if (CheckLos(start, end))
        {
            path.Add(start);
            path.Add(end);
            return true;
        }
        if (!PointIsValid(start))
        {
            if (GetCloserEdgePoint(start) is not { } beside) return false;
            start = beside;
        }
        return _search.CalculatePath(start, end, path);
    }

    /// <summary>The nearest place beside an edge where one can stand; null when there is none.</summary>
    /// <param name="others">What else is in the way for now.</param>
    public Vector2? GetCloserEdgePoint(Vector2 point, params ReadOnlySpan<Polygon> others)
    {
        var nearest = new Nearest(this, point, others);
        foreach (var polygon in _movables) nearest.TryBeside(polygon, -EdgeDistance);
        foreach (var polygon in _obstacles) nearest.TryBeside(polygon, EdgeDistance);
        foreach (var polygon in others) nearest.TryBeside(polygon, EdgeDistance);
        return nearest.Place;
    }

    /// <summary>A place somewhere on that piece of ground; null when the map has no such piece.</summary>
    public Vector2? GetRandomPoint(string navId)
    {
        if (Array.Find(_movables, polygon => polygon.NavId == navId) is not { } ground) return null;
        var dice = Host.Current.Random;
        Vector2 point;
        var tries = TriesForRandomPoint;
        do point = ground.Bounds.At(new Vector2(dice.NextSingle(), dice.NextSingle()));
        while (--tries > 0 && !(ground.Contains(point) && PointIsValid(point)));
        return point;
    }

    /// <summary>The shortest ways only turn around corners that stick out into the free ground.</summary>
    private void AddNodes(Polygon polygon, bool isGround)
    {
        var corners = polygon.Inflate(isGround ? -CornerDistance : CornerDistance);
        for (var i = 0; i < corners.Points.Count; i++)
        {
            var corner = corners.Points[i];
            if (corners.PointIsConcave(i) == isGround && PointIsValid(corner)) Nodes.Add(new PathNode { Position = corner });
        }
    }

    private void LinkNodes()
    {
        for (var i = 0; i < Nodes.Count; i++)
            for (var j = 0; j < i; j++)
            {
                if (!CheckLos(Nodes[i].Position, Nodes[j].Position)) continue;
                Nodes[i].Links.Add(Nodes[j]);
                Nodes[j].Links.Add(Nodes[i]);
            }
    }

    private static bool IsIn(ReadOnlySpan<Polygon> polygons, Vector2 point)
    {
        foreach (var polygon in polygons)
            if (polygon.Contains(point)) return true;
        return false;
    }

    private ref struct Nearest(PolyMap map, Vector2 point, ReadOnlySpan<Polygon> others)
    {
        private readonly ReadOnlySpan<Polygon> _others = others;
        private float _distance = float.PositiveInfinity;

        public Vector2? Place { get; private set; }

        /// <summary>The corners, and the way straight over each edge.</summary>
        public void TryBeside(Polygon polygon, float distance)
        {
            var (edge, beside) = (polygon.Points, polygon.Inflate(distance).Points);
            for (var i = 0; i < edge.Count; i++)
            {
                var next = (i + 1) % edge.Count;
                Try(beside[i]);
                var along = beside[next] - beside[i];
                var foot = beside[i] + along * (Vector2.Dot(point - beside[i], along) / along.LengthSquared());
                if (Polygon.SegmentsCross(point, foot, edge[i], edge[next])) Try(foot);
            }
        }

        private void Try(Vector2 place)
        {
            var distance = Vector2.DistanceSquared(point, place);
            if (distance >= _distance || !map.PointIsValid(place, _others)) return;
            (_distance, Place) = (distance, place);
        }
    }
}
