/*
 * Passes a cell's questions about matches to the board: the counts and the connected group go to
 * Game.Grid with this cell as the start, the search in a direction to a static method of CellGrid.
 * The rest give fixed values or leave their lists alone, without a look at the board.
 */
namespace Zorpa;

public partial class Cell
{
    public int GetPopCount() => Game.Grid.CalculatePopCount(this);

    public int GetPopCountByBubbleID(BubbleID? bubbleID) => Game.Grid.CalculatePopCount(this, bubbleID);

    /// <summary>
    /// The ! does nothing at run time, so a null from the grid reaches the caller as null.
    /// </summary>
    public List<Cell> GetConnectedCellsByBubbleID(BubbleID? bubbleID) => Game.Grid.ConnectedCellsByBubbleID(this, bubbleID)!;

    public List<MatchedCellInfo> GetConnectedCellsWithEmptyCell(Pos3 direction) => CellGrid.ConnectedCellsWithEmptyCell(direction, this)!;

    public List<Cell> GetCellsOnOffsideOf(Pos3 direction) => [];

    public static IEnumerable<Cell> NeighborListBeAffectedAroundPop(IEnumerable<Cell> cellList) => [];

    public bool IsAffectedByAroundPop() => false;

    public bool HasMissionPop() => false;

    public PopInfo GetPopInfoByID(BubbleID? bubbleID) => PopInfo.Default;

    public PopInfo GetMaxAroundMatchInfo() => PopInfo.Default;

    public static IEnumerable<Bubble>? GetComboPopList(Cell originCell, List<Cell> originPopList) => null;

    public static void InsertRecursivePopListTo(List<Cell> specialBombCellList, ref List<Cell> originPopList) { }
}
