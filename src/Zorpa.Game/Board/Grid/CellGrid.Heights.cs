namespace Zorpa;

public partial class Cell
{
    public partial class CellGrid
    {
        /// <summary>Counts every cell's layers above the lower ends of the flow.</summary>
        public void CalculateBranchedPathFromLeafNode()
        {
            var unassigned = GetCellList();
            var layer = unassigned.FindAll(cell => cell.IsLeafNode());
            // Pulls that only lead round have no lower end.
            if (layer.Count == 0) layer = GetCellList();
            unassigned.RemoveAll(layer.Contains);
            for (var height = 1; layer.Count > 0; height++)
            {
                List<Cell> next = [];
                foreach (var cell in layer)
                {
                    cell.SetHeight(height);
                    foreach (var upper in cell.CellsForNextLongestPath())
                        if (unassigned.Remove(upper)) next.Add(upper);
                }
                layer = next;
            }
            RaiseUpperCells();
        }

        /// <summary>No cell stays lower than one that it feeds.</summary>
        private void RaiseUpperCells()
        {
            var cells = GetCellList();
            var hasChanged = true;
            // As many rounds as there are cells are enough for any board; cells in a circle would rise for ever.
            for (var round = 0; hasChanged && round < cells.Count; round++)
            {
                hasChanged = false;
                cells.Sort((a, b) => b.HeightFromBottom.CompareTo(a.HeightFromBottom));
                foreach (var cell in cells)
                {
                    foreach (var upper in cell.CellsForNextLongestPath())
                    {
                        if (upper.IsBuilder() || upper.HeightFromBottom >= cell.HeightFromBottom) continue;
                        upper.SetHeight(cell.HeightFromBottom + 1);
                        hasChanged = true;
                    }
                }
            }
        }
    }
}
