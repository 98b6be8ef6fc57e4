namespace Zorpa;

public partial class Cell
{
    public partial class CellGrid
    {
        /// <summary>Counts every cell's layers above the lower ends of the flow.</summary>
        public void CalculateBranchedPathFromLeafNode() { }

        /// <summary>The lowest cells ask for bubbles first.</summary>
        public void SortMoveCellList() { }
    }
}
