namespace Zorpa;

public partial class Cell
{
    // What spreads over the board works on each cell once a turn.
    public partial class CellGrid
    {
        /// <summary>Where jelly must spread next; see <see cref="JellyBubble.ReservedPos"/>. The next stage has a list of its own.</summary>
        public List<Pos3> ReservedJellyPlaces { get; } = [];

        public void AddWorkedCells(Cell cell) => WorkAffectedCellsOnThisTurn.Add(cell);

        /// <summary>Where something of that kind can spread to from there, in random order.</summary>
        public List<Cell> GetNearNotWorkedCellAndType(BubbleType type, Pos3 center)
        {
            List<Cell> cells = [];
            if (GetCell(center) is not { } middle) return cells;
            foreach (var cell in NeighborOf(middle))
            {
                if (!WorkAffectedCellsOnThisTurn.Contains(cell) && !cell.HasBubble(type) && cell.Bubble is { Material.IsRunTimeOverlayDisable: false }) cells.Add(cell);
            }
            cells.Shuffle();
            return cells;
        }
    }
}
