/*
 * Takes bubbles from cells chosen by place, line, distance, colour or type. The methods for
 * several cells first select them and then pass them to PickBubblesWithCellList, which picks one
 * by one through PickBubbleWithCell. Cells without a bubble drop out there, so the results hold no
 * empty entries.
 */
namespace Zorpa;

public partial class Cell
{
    // Taking bubbles off the board, to pop them. One with lives left is given too, but stays.
    public partial class CellGrid
    {
        public Bubble? PickBubbleAt(Pos3 pos) => GetCell(pos)?.PickBubble();

        /// <summary>However many lives it has.</summary>
        public Bubble? PickBubbleIgnorePickableAt(Pos3 pos) => GetCell(pos)?.PickBubbleIgnorePickable();

        /// <summary>Bottom first.</summary>
        public List<Bubble> PickAllBubblesAt(Pos3 pos) => GetCell(pos)?.PickAllBubbles() ?? [];

        /// <summary>
        /// Unlike PickBubbleAt, this asks HasBubble first and so never calls PickBubble on an empty
        /// cell.
        /// </summary>
        public Bubble? PickBubbleWithCell(Cell? cell) => cell.Exists() && cell.HasBubble() ? cell.PickBubble() : null;

        public List<Bubble> PickBubblesWithDistance(Pos3 pos3, int distance) => PickBubblesWithCellList(NeighborCellsWithDistance(pos3, distance));

        public List<Bubble> PickUpBubbles(Pos3 pos3, int count) => PickBubblesWithCellList(PickUpCells(pos3, count));

        public List<Bubble> PickLeftUpBubbles(Pos3 pos3, int count) => PickBubblesWithCellList(PickLeftUpCells(pos3, count));

        public List<Bubble> PickRightUpBubbles(Pos3 pos3, int count) => PickBubblesWithCellList(PickRightUpCells(pos3, count));

        /// <summary>
        /// A cell can still show the colour of a bubble that has left; the check for a bubble drops
        /// it.
        /// </summary>
        public List<Bubble> PickBubblesWithType(BubbleID? bubbleHash) =>
            PickBubblesWithCellList(CellMap.Values.Where(cell => cell.BubbleID == bubbleHash));

        /// <summary>
        /// Empty cells read Normal and pass this filter too, but are dropped before the pick.
        /// </summary>
        public List<Bubble> PickBubblesWithBubbleType(BubbleType bubbleType) =>
            PickBubblesWithCellList(CellMap.Values.Where(cell => cell.BubbleType == bubbleType));

        /// <summary>
        /// The sequence may be lazy: each cell is then tested just before its turn, after the
        /// earlier picks have taken effect.
        /// </summary>
        public List<Bubble> PickBubblesWithCellList(IEnumerable<Cell> cellList)
        {
            List<Bubble> bubbles = [];
            foreach (var cell in cellList)
            {
                if (PickBubbleWithCell(cell) is { } bubble) bubbles.Add(bubble);
            }
            return bubbles;
        }
    }
}
