namespace Zorpa;

public partial class Cell
{
    /// <summary>How many cells match this one, itself included.</summary>
    public int GetPopCount() => Game.Grid.CalculatePopCount(this);

    public int GetPopCountByBubbleID(BubbleID? bubbleID) => Game.Grid.CalculatePopCount(this, bubbleID);

    public List<Cell> GetConnectedCellsByBubbleID(BubbleID? bubbleID) => Game.Grid.ConnectedCellsByBubbleID(this, bubbleID)!;

    public List<MatchedCellInfo> GetConnectedCellsWithEmptyCell(Pos3 direction) => CellGrid.ConnectedCellsWithEmptyCell(direction, this)!;

    /// <summary>The three cells opposite to a direction, as far as bubbles can lie there.</summary>
    public List<Cell> GetCellsOnOffsideOf(Pos3 pos3)
    {
        List<Cell> cells = [];
        foreach (var offset in Pos3Helper.OffsideList(pos3))
        {
            if (Game.Grid.GetCell(Pos3 + offset) is { } cell && cell.IsAttachable()) cells.Add(cell);
        }
        return cells;
    }

    /// <summary>The cells that feel it when the colour bubbles of these pop, each once.</summary>
    public static IEnumerable<Cell> NeighborListBeAffectedAroundPop(IEnumerable<Cell> cellList)
    {
        HashSet<Cell> found = [];
        foreach (var cell in cellList)
        {
            if (cell.Bubble is not { IsMatchable: true, IsBaseBubbleType: true }) continue;
            foreach (var neighbour in cell.NeighborCells())
            {
                if (neighbour.IsAffectedByAroundPop() && found.Add(neighbour)) yield return neighbour;
            }
        }
    }

    public bool IsAffectedByAroundPop() => Bubble?.Material is { AroundPopped.Count: > 0 };

    /// <summary>A pop here would count towards a goal.</summary>
    public bool HasMissionPop() => HasBubble() && HasMission();

    /// <summary>The colour of a neighbour that would match most here, and what would pop with it. Any colour when none is fit.</summary>
    public PopInfo GetMaxAroundMatchInfo() => FindMaxAroundMatch() ?? MatchOf(Game.BubbleFactory.GetRandBubbleID());

    /// <summary>The same, or null when none is fit. Who only looks on must not use up the game's chance.</summary>
    public PopInfo? FindMaxAroundMatch() => NeighborCells()
        .Where(cell => cell.BubbleID is { IsNormalBubble: true } && cell.NeighborCells().Count(next => next.BubbleID is not null) > 2)
        .Select(cell => cell.BubbleID)
        .Distinct()
        .MaxBy(GetPopCountByBubbleID) is { } best ? MatchOf(best) : null;

    private PopInfo MatchOf(BubbleID colour) => new(this, colour, TopBubblesOf(GetConnectedCellsByBubbleID(colour)), 0, null);
}
