/*
 * Picks nothing from the board: the questions for one bubble give null, those for several give an
 * empty list, whatever position, distance, count or colour is passed.
 */
namespace Zorpa;

public partial class Cell
{
    public partial class CellGrid
    {
        public Bubble? PickBubbleAt(Pos3 pos) => null;

        public Bubble? PickBubbleIgnorePickableAt(Pos3 pos) => null;

        /// <summary>
        /// The list is a new one for each call, so a caller may change it without touching the
        /// cell's own stack.
        /// </summary>
        public List<Bubble> PickAllBubblesAt(Pos3 pos) => [];

        public Bubble? PickBubbleWithCell(Cell? cell) => null;

        public List<Bubble> PickBubblesWithDistance(Pos3 pos3, int distance) => [];

        public List<Bubble> PickUpBubbles(Pos3 pos3, int count) => [];

        public List<Bubble> PickLeftUpBubbles(Pos3 pos3, int count) => [];

        public List<Bubble> PickRightUpBubbles(Pos3 pos3, int count) => [];

        public List<Bubble> PickBubblesWithType(BubbleID? bubbleHash) => [];

        public List<Bubble> PickBubblesWithBubbleType(BubbleType bubbleType) => [];

        public List<Bubble> PickBubblesWithCellList(IEnumerable<Cell> cellList) => [];
    }
}
