namespace Zorpa;

public partial class Cell
{
    public partial class CellGrid
    {
        /// <summary>A cell, and those around it that one shot at it would pop.</summary>
        /// <param name="PatternCellList">Without the centre.</param>
        /// <param name="BubbleHashForPattern">The colour that some of them show; none when all are empty.</param>
        public sealed record PatternMakeInfo(
            Cell CenterCell,
            List<Cell> PatternCellList,
            List<Cell> AroundCellsOfPatternCells,
            BubbleID? BubbleHashForPattern)
        {
            /// <summary>Whether the pattern chooses what comes there.</summary>
            public bool Decides(Cell cell) => cell == CenterCell || PatternCellList.Contains(cell) || AroundCellsOfPatternCells.Contains(cell);
        }
    }
}
