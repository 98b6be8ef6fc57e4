namespace Zorpa;

public partial class Cell
{
    /// <summary>The way from here to a builder, when that of a cell further down has led through here.</summary>
    private readonly List<Cell> _cachedPath = [];

    /// <summary>No bubble can come here in this arrange.</summary>
    private bool _isPathBlocked;

    /// <summary>The cells that bubbles come here from, the preferred one first; none whose bubble doesn't move.</summary>
    public IEnumerable<Cell> CellsForNextMovePath()
    {
        foreach (var step in NextCellPos3s)
        {
            if (Game.Grid.GetNextMoveCell(_pos3 + step) is { } cell && cell.IsEnablePath()) yield return cell;
        }
    }

    /// <summary>The cells that bubbles could come here from, whatever lies there.</summary>
    public IEnumerable<Cell> CellsForNextLongestPath()
    {
        foreach (var step in NextCellPos3s)
        {
            if (Game.Grid.GetCell(_pos3 + step) is { } cell && cell.IsEnablePath()) yield return cell;
        }
    }

    /// <summary>Whether ways may lead through here.</summary>
    public virtual bool IsEnablePath() => true;

    public virtual bool CanBringBubbleFromOthers() => !_isPathBlocked && !HasBubble() && CellsForNextMovePath().Any();

    /// <summary>What lies on top doesn't move with the flow.</summary>
    public bool IsBubbleFixed() => IsFixed(Bubble);

    /// <summary>Bubbles can start from here.</summary>
    public bool IsPathRoot() => IsBuilder() || HasBubble() && !IsBubbleFixed();

    /// <summary>Nothing flows on from here, except back into a builder.</summary>
    public bool IsLeafNode()
    {
        if (IsBuilder()) return false;
        foreach (var step in NextCellPos3s)
        {
            if (Type == CellType.WARPSTART) return false;
            var direction = GetMoveDirection(_pos3 + step, _pos3);
            var next = direction == BubbleMoveType.WARP ? _pos3 + step : GetInverseNeighborPoint(_pos3, direction);
            if (Game.Grid.GetCell(next) is not { } cell || !cell.IsEnablePath()) continue;
            if (direction == BubbleMoveType.WARP || !cell.IsBuilder()) return false;
        }
        return true;
    }

    /// <summary>Whether bubbles can come from there. Cells on the check list were asked before, and answer the same.</summary>
    public static bool IsPathConnectedToRoot(Cell? cell, List<Cell> checkList)
    {
        if (!cell.Exists()) return false;
        if (!checkList.Contains(cell))
        {
            checkList.Add(cell);
            cell._isPathBlocked = !cell.FindRoot([], [], trial: null);
        }
        return !cell._isPathBlocked;
    }

    /// <summary>The way of the next bubble: from this cell to the root that it starts at. Empty when none can come.</summary>
    public List<Cell> GetMovePath()
    {
        if (_cachedPath.Count > 0) return [.. _cachedPath];
        List<Cell> path = [], asked = [];
        if (!FindRoot(path, asked, trial: null)) asked.ForEach(cell => cell._isPathBlocked = true);
        return path;
    }

    /// <summary>From here up the preferred pulls to the last cell below a builder.</summary>
    public List<Cell> GetMovePathFromBuilder()
    {
        List<Cell> path = [];
        var cell = this;
        while (cell.Exists() && !cell.IsBuilder() && !path.Contains(cell))
        {
            path.Add(cell);
            cell = cell.CellsForNextMovePath().FirstOrDefault();
        }
        return path;
    }

    /// <summary>Lets what comes next flow into an empty cell, in a trial. The map remembers where it came from.</summary>
    public static void RecursiveMoveBubbleByMovePath(Dictionary<Cell, Cell> moveMap, List<Cell> list, Cell cell, TrialBoard trial)
    {
        if (trial.TopOf(cell).Exists()) return;
        List<Cell> path = [];
        if (!cell.FindRoot(path, [], trial) || !trial.Move(path[^1], cell)) return;
        moveMap[cell] = path[^1];
        list.Add(cell);
    }

    private void SetHeight(int height)
    {
        HeightFromBottom = height;
        if (_testText.Exists()) _testText.Value = height.ToStaticString();
    }

    private static bool IsFixed(Bubble? bubble) => bubble?.Material is { IsFixed: true };

    /// <summary>
    /// Appends the way from here to the first root that the pulls lead to. No cell is asked twice: it couldn't know better,
    /// and pulls that lead in a circle come to an end.
    /// </summary>
    private bool FindRoot(List<Cell> path, List<Cell> asked, TrialBoard? trial)
    {
        if (asked.Contains(this)) return false;
        asked.Add(this);
        var top = trial is null ? Bubble : trial.TopOf(this);
        if (IsFixed(top)) return false;
        path.Add(this);
        if (IsBuilder() || top.Exists()) return true;
        foreach (var step in NextCellPos3s)
        {
            if (Game.Grid.GetCell(_pos3 + step) is not { } next || !next.IsEnablePath()) continue;
            if (next.FindRoot(path, asked, trial)) return true;
        }
        path.RemoveAt(path.Count - 1);
        return false;
    }
}
