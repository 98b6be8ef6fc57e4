/*
 * Gives the board's answers about groups that pop, which the cell's own count and connection
 * methods pass on. They don't depend on the cell, colour or count that is passed: both counts are
 * 0, and the Insert methods leave the caller's lists as they are. Searches with a nullable return
 * type give null, the others an empty sequence, so callers must test the first kind before they
 * loop.
 */
namespace Zorpa;

public partial class Cell
{
    public partial class CellGrid
    {
        public void InsertCellToPopList(Cell startCell, List<Cell> targetList, List<Cell> allProcessList) { }

        public void InsertCellToPopListByID(Cell startCell, BubbleID? bubbleID, List<Cell> targetList, List<Cell> allProcessList) { }

        public void InsertCellToPopListByBubbleType(Cell startCell, List<Cell> targetList, BubbleType type) { }

        public List<Cell>? ConnectedCellsByBubbleID(Cell? targetCell) => null;

        public List<Cell>? ConnectedCellsByBubbleID(Cell? targetCell, BubbleID? bubbleHash) => null;

        public List<Cell>? ConnectedCellsByBubbleTypeWithoutStartCell(Cell? targetCell, BubbleType type) => null;

        public int CalculatePopCount(Cell? targetCell) => 0;

        public int CalculatePopCount(Cell? targetCell, BubbleID? bubbleID) => 0;

        public List<Bubble?>? GetPopBubbleList(Cell startCell) => null;

        public List<Bubble?>? GetPopBubbleListWithoutRedundant(Cell startCell) => null;

        /// <summary>
        /// Each inner list is one group that pops together: LockBubble.ChangePop pushes one
        /// Matching3 pop for each, and none when the outer list is empty.
        /// </summary>
        public List<List<Bubble?>> GetPopListListByTargetCellList(IEnumerable<Cell> targetCells) => [];

        public virtual List<List<Bubble?>> GetPopListListByChangeCellList() => [];

        public void PushPopListByChangedCellList() { }

        public bool ExsitPop() => false;

        public void ReadyToCheckPopAllCells() { }

        public void IgnorePop() { }

        public List<List<Cell>> GetCellConnectionListWithCount(int count) => [];

        public static List<MatchedCellInfo>? ConnectedCellsWithEmptyCell(Pos3 direction, Cell? targetCell) => null;

        public IEnumerable<PopInfo> GetPopInfoListOccurPop(BubbleID? id) => [];

        public IEnumerable<PopInfo> GetPopinfoListByCurrentBubbles() => [];
    }
}
