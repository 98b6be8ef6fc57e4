namespace Zorpa;

/// <summary>
/// The named paths of a grid. What walks one is known by the cell it starts from, and wheels move into each other's places
/// on theirs, so paths must not get in each other's way.
/// </summary>
internal sealed class PathCheck(List<CellMovePathInfo> paths, Dictionary<Pos3, Unit> cells, string grid)
{
    public void Run()
    {
        var starts = new HashSet<Pos3>();
        var onLoops = new HashSet<Pos3>();
        for (var i = 0; i < paths.Count; i++)
        {
            var field = $"{grid}.CellPathList[{i}].PathList";
            var path = paths[i].PathList!;
            if (path.Count == 0) continue;
            if (cells.ContainsKey(path[0]) && !starts.Add(path[0])) throw StageMapCheck.Wrong($"{field}[0]", $"is {path[0]}, where another path starts");
            if (path.Exists(IsWheel)) CheckLoop(path, onLoops, field);
        }
        foreach (var (place, _) in cells)
        {
            if (IsWheel(place) && !onLoops.Contains(place)) throw StageMapCheck.Wrong($"{grid}.CellPathList", $"has no loop for the wheel at {place}");
        }
    }

    private void CheckLoop(List<Pos3> loop, HashSet<Pos3> onLoops, string field)
    {
        for (var i = 0; i < loop.Count; i++)
        {
            if (!onLoops.Add(loop[i])) throw StageMapCheck.Wrong($"{field}[{i}]", $"is {loop[i]}, where wheels pass already");
            if (cells.ContainsKey(loop[i]) && !IsWheel(loop[i])) throw StageMapCheck.Wrong($"{field}[{i}]", $"leads wheels to {loop[i]}, where a cell of another kind lies");
        }
    }

    private bool IsWheel(Pos3 place) => cells.TryGetValue(place, out var unit) && unit.CellType == Cell.CellType.WHEELS;
}
