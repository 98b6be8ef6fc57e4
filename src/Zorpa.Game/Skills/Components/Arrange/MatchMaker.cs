namespace Zorpa;

/// <summary>Gives friends other colours until so many matches are ready to pop, or as many as there is room for.</summary>
/// <param name="cells">Where something may change.</param>
public sealed class MatchMaker(List<Cell> cells)
{
    private const int MatchSize = 3;

    private readonly List<Cell> _friends = cells.FindAll(cell => cell.BubbleType == BubbleType.Normal);

    private static List<List<Cell>> Matches => Game.Grid.GetCellConnectionListWithCount(MatchSize);

    /// <summary>Gives all matches.</summary>
    public List<List<Cell>> Make(int count)
    {
        foreach (var match in Matches.Draw(int.MaxValue).Skip(count)) Break(match);
        for (var missing = count - Matches.Count; missing > 0 && MakeOne(); missing--) { }
        return Matches;
    }

    private void Break(List<Cell> match)
    {
        foreach (var cell in _friends.Intersect(match).Where(IsReady))
        {
            var harmless = Game.BubbleFactory.GetAllBubbleHashs().FindAll(colour => cell.GetPopCountByBubbleID(colour) < MatchSize);
            if (harmless.Count > 0) Paint(cell, harmless.GetRandomItem());
        }
    }

    /// <summary>Where two match already, a third is enough.</summary>
    private bool MakeOne()
    {
        var taken = Matches.SelectMany(match => match).ToHashSet();
        var free = _friends.FindAll(cell => !taken.Contains(cell));
        return free.OrderByDescending(cell => cell.GetPopCount()).ToList().Exists(cell => Grow(cell, free, taken));
    }

    /// <summary>Friends beside it take its colour, unless that would join them to another match.</summary>
    private static bool Grow(Cell first, List<Cell> free, HashSet<Cell> taken)
    {
        var colour = first.BubbleID!;
        while (!IsReady(first))
        {
            var next = Game.Grid.NeighborOf(first.GetConnectedCellsByBubbleID(colour))
                .FirstOrDefault(cell => free.Contains(cell) && !cell.GetConnectedCellsByBubbleID(colour).Exists(taken.Contains));
            if (!next.Exists()) return false;
            Paint(next, colour);
        }
        return true;
    }

    private static bool IsReady(Cell cell) => cell.GetPopCount() >= MatchSize;

    private static void Paint(Cell cell, BubbleID colour)
    {
        cell.SwitchColor(colour);
        cell.UpdateBubbleColor();
    }
}
