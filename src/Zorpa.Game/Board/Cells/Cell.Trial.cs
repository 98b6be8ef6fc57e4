namespace Zorpa;

// What would pop if a cell took a colour. Asking leaves the board as it is.
public partial class Cell
{
    public PopInfo GetPopInfoByID(BubbleID? bubbleID)
    {
        if (!IsShootable()) return PopInfo.Default;
        var group = GetConnectedCellsByBubbleID(bubbleID);
        var matched = group.Count;
        var isBomb = Bubble!.IsSpecialBomb();
        List<Cell> around = [];
        if (isBomb)
        {
            around.AddRange(NeighborListBeAffectedAroundPop(group));
            group = [.. group.Union(FindBombed(Bubble, bubbleID))];
            if (BubbleType == BubbleType.RainbowBomb) around.AddRange(NeighborListBeAffectedAroundPop(group));
        }
        var popped = TopBubblesOf(group);
        popped.AddRange(GetComboPopList(this, group) ?? []);
        if (!isBomb) around.AddRange(NeighborListBeAffectedAroundPop(group));
        return new PopInfo(this, bubbleID, popped, matched, around);
    }

    /// <summary>
    /// The bubbles that pop next, when these cells have popped and been filled from above. Null when they don't pop. The
    /// origin leaves the list when a bomb will be made there.
    /// </summary>
    public static List<Bubble>? GetComboPopList(Cell originCell, List<Cell> originPopList)
    {
        if (originPopList.Count < CellGrid.MIN_POP_NUM) return null;
        var trial = new TrialBoard();
        if (originCell.BubbleType == BubbleType.Normal && originPopList.Count > CellGrid.MIN_POP_NUM)
        {
            originPopList.Remove(originCell);
            trial.MakeBomb(originCell);
        }
        foreach (var cell in originPopList)
        {
            if (!cell.IsBubbleFixed()) trial.Hit(cell);
        }
        return Game.Grid.FindPopsAfterFlow(trial);
    }

    /// <summary>Adds all that the bombs among these cells reach, and the bombs among those. Rainbows set nothing off.</summary>
    public static void InsertRecursivePopListTo(List<Cell> specialBombCellList, ref List<Cell> originPopList)
    {
        HashSet<Cell> known = [.. originPopList];
        List<Cell> reached = [.. known];
        for (var i = 0; i < reached.Count; i++)
        {
            if (reached[i].Bubble is not { } bomb || !bomb.IsSpecialBombExceptRainbow() || specialBombCellList.Contains(reached[i])) continue;
            specialBombCellList.Add(reached[i]);
            foreach (var cell in ReachOf(bomb))
            {
                if (known.Add(cell)) reached.Add(cell);
            }
        }
        originPopList = reached;
    }

    /// <summary>All that a bomb here takes with it. A rainbow takes one colour: that of the bubble that touches it.</summary>
    private List<Cell> FindBombed(Bubble bomb, BubbleID? shot)
    {
        var before = bomb.ID;
        if (bomb.BubbleType == BubbleType.RainbowBomb) bomb.ID = shot;
        try
        {
            var cells = ReachOf(bomb);
            InsertRecursivePopListTo([this], ref cells);
            return cells;
        }
        finally
        {
            bomb.ID = before;
        }
    }

    /// <summary>A cross bomb pops along several lines, each with a component of its own.</summary>
    private static List<Cell> ReachOf(Bubble bomb) =>
        [.. bomb.Material!.Pop.Select(info => info.Component).OfType<BasePopComponent>().SelectMany(pop => pop.GetPopList(bomb)).Distinct()];

    private static List<Bubble> TopBubblesOf(List<Cell> cells)
    {
        List<Bubble> bubbles = new(cells.Count);
        foreach (var cell in cells)
        {
            if (cell.Bubble is { } bubble) bubbles.Add(bubble);
        }
        return bubbles;
    }
}
