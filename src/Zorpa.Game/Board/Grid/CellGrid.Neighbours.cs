namespace Zorpa;

public partial class Cell
{
    public partial class CellGrid
    {
        /// <summary>The cells at exactly that distance; around no cell there are none.</summary>
        public Ring CellsOnRing(Cell? center, int radius) => center.Exists() ? CellsOnRing(center.Pos3, radius) : default;

        public Ring CellsOnRing(Pos3 center, int radius) => new(this, center, radius);

        /// <summary>The cells around what lies there: a large bubble has a wider ring.</summary>
        public Ring NeighborOf(Cell centerCell) => CellsOnRing(centerCell, centerCell.NeighborRadius);

        /// <summary>The cells around several, each once, without those themselves.</summary>
        public IEnumerable<Cell> NeighborOf(List<Cell> cellList)
        {
            HashSet<Cell> known = [.. cellList];
            foreach (var cell in cellList)
            {
                foreach (var neighbour in NeighborOf(cell))
                {
                    if (known.Add(neighbour)) yield return neighbour;
                }
            }
        }
    }
}
