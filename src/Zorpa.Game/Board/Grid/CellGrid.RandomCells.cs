namespace Zorpa;

public partial class Cell
{
    // Cells by chance, each at most once. There may be fewer than asked for.
    public partial class CellGrid
    {
        /// <summary>Where the next generated bubbles must land, instead of anywhere. They go with the board.</summary>
        public List<Pos3> ReservedGeneratePlaces { get; } = [];

        public IEnumerable<Cell> GetRandomCellsInRange(Pos3 center, int range, int count) =>
            NeighborCellsWithinRange(center, range).Where(cell => cell.HasBubble()).Draw(count);

        public IEnumerable<Cell> GetRandomCellsHasBubbleInRange(Pos3 center, int range, int count, BubbleType type) =>
            NeighborCellsWithinRange(center, range).Where(cell => Holds(cell, type)).Draw(count);

        public IEnumerable<Cell> GetRandomCellsHasNormalBubble(int count) => CellMap.Values.Where(cell => Holds(cell, BubbleType.Normal)).Draw(count);

        public Cell? GetRandomCellsHasBubbleType(BubbleType type) => CellMap.Values.Where(cell => Holds(cell, type)).Draw(1).FirstOrDefault();

        /// <summary>Colour bubbles in none of these colours.</summary>
        public IEnumerable<Cell> GetRandomCellsHasNoSpecialBubbleWithoutColors(int count, List<string> exceptBubbleId) =>
            CellMap.Values.Where(cell => Holds(cell, BubbleType.Normal) && !exceptBubbleId.Contains(cell.BubbleID?.BubbleIdStr ?? "")).Draw(count);

        /// <summary>An empty cell reads Normal, but holds nothing.</summary>
        private static bool Holds(Cell cell, BubbleType type) => cell.Bubble?.BubbleType == type;
    }
}
