namespace Zorpa;

public partial class Cell
{
    /// <summary>The cells that bubbles come here from, the preferred one first; none through a bubble that doesn't move.</summary>
    public IEnumerable<Cell> CellsForNextMovePath()
    {
        foreach (var step in NextCellPos3s)
        {
            if (Game.Grid.GetNextMoveCell(_pos3 + step) is { } cell && cell.IsEnablePath()) yield return cell;
        }
    }

    /// <summary>The same, whatever lies there.</summary>
    public IEnumerable<Cell> CellsForNextLongestPath()
    {
        foreach (var step in NextCellPos3s)
        {
            if (Game.Grid.GetCell(_pos3 + step) is { } cell && cell.IsEnablePath()) yield return cell;
        }
    }

    public virtual bool IsEnablePath() => true;

    /// <summary>How bubbles leave this cell when it is a builder.</summary>
    public virtual BubbleMoveType GetMoveBuilderType() => BubbleMoveType.TO_BUILDER;

    public virtual bool CanBringBubbleFromOthers() => !HasBubble() && CellsForNextMovePath().Any();

    /// <summary>What lies on top doesn't move with the flow.</summary>
    public bool IsBubbleFixed() => Bubble?.Material is { IsFixed: true };

    /// <summary>Bubbles can start from here.</summary>
    public bool IsPathRoot() => IsBuilder() || HasBubble() && !IsBubbleFixed();

    /// <summary>A lower end of the flow.</summary>
    public bool IsLeafNode() => false;

    public static bool IsPathConnectedToRoot(Cell? cell, List<Cell> checkList) => false;

    /// <summary>The way that a bubble would take here: from this cell to the root it starts at.</summary>
    public List<Cell> GetMovePath() => [];

    /// <summary>From here up to below the builder.</summary>
    public List<Cell> GetMovePathFromBuilder() => [];

    public IEnumerable<Cell> DownCells() => [];

    public IEnumerable<Cell> UpCells() => [];

    public static BubbleMoveType GetMoveDirection(Pos3 destination, Pos3 origin) => BubbleMoveType.WARP;

    public static Pos3 GetInverseNeighborPoint(Pos3 origin, BubbleMoveType direction) => origin;

    public static BubbleMoveType GetMoveType(Cell destination, Cell? origin) => BubbleMoveType.DOWN;
}
