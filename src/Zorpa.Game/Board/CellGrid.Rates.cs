/*
 * Gives the rates as a constant 0 and the cell searches as empty; only AddWorkedCells changes
 * state.
 */
namespace Zorpa;

public partial class Cell
{
    public partial class CellGrid
    {
        public float GetObstacleBubbleRate() => 0;

        public float GetBlockedBuilderRate() => 0;

        public float GetOpenCellRate() => 0;

        public float GetMissionCellRate() => 0;

        public float GetMissionCellUnderObstaclesRate() => 0;

        public IEnumerable<Cell> BuilderCells() => [];

        /// <summary>
        /// Nothing is filtered: a cell added twice is in the list twice.
        /// </summary>
        public void AddWorkedCells(Cell cell) => WorkAffectedCellsOnThisTurn.Add(cell);

        public List<Cell> GetNearNotWorkedCellAndType(BubbleType type, Pos3 center) => [];
    }
}
