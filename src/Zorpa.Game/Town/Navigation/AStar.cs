using System.Numerics;

namespace Zorpa;

/// <summary>Finds the shortest way around the corners of a map. It keeps what it needs, so searches leave no garbage.</summary>
internal sealed class AStar(PolyMap map)
{
    private readonly PriorityQueue<PathNode, (float FCost, float HCost)> _open = new();
    private readonly PathNode _end = new();
    private int _search;

    /// <summary>Adds the way from start to end to the path; false when there is none.</summary>
    public bool CalculatePath(Vector2 start, Vector2 end, List<Vector2> path)
    {
        _open.Clear();
        _search++;
        _end.Position = end;
        foreach (var node in map.Nodes)
            if (map.CheckLos(start, node.Position)) Reach(node, null, Vector2.Distance(start, node.Position));

        while (_open.TryDequeue(out var node, out _))
        {
            if (node == _end)
            {
                path.Add(start);
                AddWayTo(node, path);
                return true;
            }
            // It waits once for each shorter way that was found to it.
            if (node.IsClosed) continue;
            node.IsClosed = true;
            foreach (var next in node.Links) ReachFrom(node, next);
            if (map.CheckLos(node.Position, end)) ReachFrom(node, _end);
        }
        return false;
    }

    private void ReachFrom(PathNode node, PathNode next) =>
        Reach(next, node, node.GCost + Vector2.Distance(node.Position, next.Position));

    private void Reach(PathNode node, PathNode? from, float cost)
    {
        if (node.Search == _search && (node.IsClosed || node.GCost <= cost)) return;
        (node.Search, node.IsClosed, node.GCost, node.Parent) = (_search, false, cost, from);
        var rest = Vector2.Distance(node.Position, _end.Position);
        _open.Enqueue(node, (cost + rest, rest));
    }

    private static void AddWayTo(PathNode node, List<Vector2> path)
    {
        if (node.Parent is { } before) AddWayTo(before, path);
        path.Add(node.Position);
    }
}
