namespace Zorpa;

public partial class Cell
{
    // Cells by chance, each at most once. There may be fewer than asked for.
    public partial class CellGrid
    {
        /// <summary>Where the next generated bubbles must land, instead of anywhere. They go with the board.</summary>
        public List<Pos3> ReservedGeneratePlaces { get; } = [];

        public IEnumerable<Cell> GetRandomCellsInRange(Pos3 center, int range, int count) =>
            Draw(count, NeighborCellsWithinRange(center, range).Where(cell => cell.HasBubble()));

        public IEnumerable<Cell> GetRandomCellsHasBubbleInRange(Pos3 center, int range, int count, BubbleType type) =>
            Draw(count, NeighborCellsWithinRange(center, range).Where(cell => Holds(cell, type)));

        public IEnumerable<Cell> GetRandomCellsHasNormalBubble(int count) => Draw(count, CellMap.Values.Where(cell => Holds(cell, BubbleType.Normal)));

        public Cell? GetRandomCellsHasBubbleType(BubbleType type) => Draw(1, CellMap.Values.Where(cell => Holds(cell, type))).FirstOrDefault();

        /// <summary>Colour bubbles in none of these colours.</summary>
        public IEnumerable<Cell> GetRandomCellsHasNoSpecialBubbleWithoutColors(int count, List<string> exceptBubbleId) =>
            Draw(count, CellMap.Values.Where(cell => Holds(cell, BubbleType.Normal) && !exceptBubbleId.Contains(cell.BubbleID?.BubbleIdStr ?? "")));

        private static IEnumerable<Cell> Draw(int count, IEnumerable<Cell> candidates)
        {
            List<Cell> cells = [.. candidates];
            cells.Shuffle();
            return cells.Take(count);
        }

        /// <summary>An empty cell reads Normal, but holds nothing.</summary>
        private static bool Holds(Cell cell, BubbleType type) => cell.Bubble?.BubbleType == type;
    }
}
