/*
 * Answers questions about the cells, bubbles and objects of the board without reading CellMap or
 * other state. Lists and sequences come back empty whatever the arguments are, so callers can loop
 * over them without a null check, but can't count on a first element. No call changes the board or
 * depends on an earlier one.
 */
namespace Zorpa;

public partial class Cell
{
    public partial class CellGrid
    {
        public IEnumerable<Cell> LineOf(Cell? centerCell, Pos3Direction direction) => [];

        public IEnumerable<Cell> LineOf(Pos3 pos3, Pos3Direction direction) => [];

        public List<Cell> PickUpCells(Pos3 pos3, int count) => [];

        public List<Cell> PickLeftUpCells(Pos3 pos3, int count) => [];

        public List<Cell> PickRightUpCells(Pos3 pos3, int count) => [];

        public IEnumerable<Cell> NeighborCellsWithDistance(Pos3 pos3, int distance) => [];

        public IEnumerable<Cell> NeighborCellsWithinRange(Pos3 pos3, int radius) => [];

        /// <summary>
        /// A null centre is accepted and gives an empty sequence, as does any radius, zero
        /// included.
        /// </summary>
        public IEnumerable<Cell> NeighborCellsWithinRange(Cell? centerCell, int radius) => [];

        public IEnumerable<Cell> CellsOfColor(BubbleID? hash) => [];

        public IEnumerable<Cell> ZigzagLineOf(Pos3 startPos, int range) => [];

        /// <summary>For Normal, an empty entry for every empty cell.</summary>
        public List<Bubble?> GetBubbleByType(BubbleType type) => [];

        public List<Bubble> GetSpecialBombs() => [];

        public List<BaseOnCellObject> GetOnCellObjectByType(OnCellObjectType type) => [];

        public List<BaseOnCellObject> GetOnCellObjectByTypeIgnoreDepth(OnCellObjectType type) => [];

        public List<Cell> GetAllObjectAttachedCells(OnCellObjectType objectType) => [];

        public List<BaseOnCellObject> GetAllOnCellObject(OnCellObjectType objectType) => [];

        public IEnumerable<Cell> GetRandomCellsInRange(Pos3 center, int range, int count) => [];

        public IEnumerable<Cell> GetRandomCellsHasBubbleInRange(Pos3 center, int range, int count, BubbleType type) => [];

        public IEnumerable<Cell> GetRandomCellsHasNormalBubble(int count) => [];

        /// <summary>
        /// The one query here that answers with null instead of an empty collection, so check the
        /// result before use.
        /// </summary>
        public Cell? GetRandomCellsHasBubbleType(BubbleType type) => null;

        public IEnumerable<Cell> GetRandomCellsHasNoSpecialBubbleWithoutColors(int count, List<string> exceptBubbleId) => [];

        /// <summary>
        /// Gives positions, not cells; GetCell returns null for one that the map doesn't hold.
        /// </summary>
        public static List<Pos3> GetVerticalCells(int maxRandom) => [];

        public static List<Pos3> GetHorizontalCells(int maxRandom) => [];

        public static List<Pos3> RingPosList(int radius) => [];
    }
}
