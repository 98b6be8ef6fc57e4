/*
 * Answers each question about rings and neighbours with an empty sequence, not null, so callers
 * can loop without a check.
 */
namespace Zorpa;

public partial class Cell
{
    public partial class CellGrid
    {
        public IEnumerable<Cell> CellsOnRing(Cell center, int radius) => [];

        public IEnumerable<Cell> CellsOnRing(Pos3 center, int radius) => [];

        public IEnumerable<Cell> NeighborOf(Cell centerCell) => [];

        public IEnumerable<Cell> NeighborOf(List<Cell> cellList) => [];
    }
}
