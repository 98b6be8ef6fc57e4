namespace Zorpa;

public partial class Cell
{
    /// <summary>The step of each kind from <see cref="BubbleMoveType.DOWN"/> on.</summary>
    private static readonly Pos3[] Steps = [Pos3.Down, Pos3.RightDown, Pos3.RightUp, Pos3.Up, Pos3.LeftUp, Pos3.LeftDown];

    public IEnumerable<Cell> DownCells() => CellsAt(_pos3, Pos3.Down, Pos3.LeftDown, Pos3.RightDown);

    public IEnumerable<Cell> UpCells() => CellsAt(_pos3, Pos3.Up, Pos3.LeftUp, Pos3.RightUp);

    /// <summary>Where a neighbour lies; whatever is no neighbour is reached by a jump.</summary>
    public static BubbleMoveType GetMoveDirection(Pos3 destination, Pos3 origin) =>
        Array.IndexOf(Steps, destination - origin) is >= 0 and var index ? BubbleMoveType.DOWN + index : BubbleMoveType.WARP;

    /// <summary>The neighbour on the other side.</summary>
    public static Pos3 GetInverseNeighborPoint(Pos3 origin, BubbleMoveType direction) =>
        direction is >= BubbleMoveType.DOWN and <= BubbleMoveType.LEFTDOWN
            ? origin - Steps[direction - BubbleMoveType.DOWN]
            : throw new ArgumentOutOfRangeException(nameof(direction), direction, "Only a step to a neighbour has an opposite side.");

    /// <summary>How bubbles leave this cell when it is a builder.</summary>
    public virtual BubbleMoveType GetMoveBuilderType() => BubbleMoveType.TO_BUILDER;

    /// <summary>How bubbles come into the destination on their way.</summary>
    public static BubbleMoveType GetMoveType(Cell destination, Cell? origin)
    {
        if (destination.IsBuilder()) return destination.GetMoveBuilderType();
        if (destination.Type == CellType.WARPDEST) return BubbleMoveType.WARP;
        return origin.Exists() ? GetMoveDirection(destination._pos3, origin._pos3) : BubbleMoveType.DOWN;
    }

    private static IEnumerable<Cell> CellsAt(Pos3 center, params Pos3[] steps) =>
        steps.Select(step => Game.Grid.GetCell(center + step)).OfType<Cell>();
}
