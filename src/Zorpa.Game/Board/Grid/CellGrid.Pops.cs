namespace Zorpa;

public partial class Cell
{
    // Whatever changed on the board is searched for groups, and each group becomes one pop.
    public partial class CellGrid
    {
        /// <summary>Seconds from one group to the next.</summary>
        private const float PopInterval = 0.1f;

        /// <summary>Takes the cell's group off the board. Null when it is too small to pop.</summary>
        public List<Bubble?>? GetPopBubbleList(Cell startCell)
        {
            var group = ConnectedCellsByBubbleID(startCell)!;
            return group.Count < MIN_POP_NUM ? null : PickAll(group);
        }

        /// <summary>The same for one cell of a pass: no cell is taken into two groups.</summary>
        public List<Bubble?>? GetPopBubbleListWithoutRedundant(Cell startCell)
        {
            BeginGroup(startCell);
            InsertCellToPopList(startCell, _group, AlreadyProcessCellList);
            AlreadyProcessCellList.Add(startCell);
            return _group.Count < MIN_POP_NUM || _group.TrueForAll(IsHeldByItsBase) ? null : PickAll(_group);
        }

        /// <summary>The groups of these cells, taken off the board.</summary>
        public List<List<Bubble?>> GetPopListListByTargetCellList(IEnumerable<Cell> targetCells) =>
            [.. targetCells.Select(GetPopBubbleList).OfType<List<Bubble?>>()];

        /// <summary>The groups of all changed cells, taken off the board.</summary>
        public virtual List<List<Bubble?>> GetPopListListByChangeCellList() =>
            [.. ChangedCellList.Select(GetPopBubbleListWithoutRedundant).OfType<List<Bubble?>>()];

        /// <summary>Finds what pops now, and asks for it.</summary>
        public void PushPopListByChangedCellList()
        {
            AlreadyProcessCellList.Clear();
            var delay = 0f;
            foreach (var bubbles in GetPopListListByChangeCellList())
            {
                Game.Pops.PushPopInfo(BubblePopInfo.GetSinglePopInfo(delay, bubbles, PopType.Matching3));
                delay += PopInterval;
            }
            ChangedCellList.Clear();
            AlreadyProcessCellList.Clear();
        }

        /// <summary>Whether the next pass would find something.</summary>
        public bool ExsitPop()
        {
            foreach (var cell in ChangedCellList)
            {
                if (CalculatePopCount(cell) >= MIN_POP_NUM) return true;
            }
            return false;
        }

        /// <summary>The next pass searches the whole board.</summary>
        public void ReadyToCheckPopAllCells()
        {
            ChangedCellList.Clear();
            ChangedCellList.AddRange(CellMap.Values);
        }

        /// <summary>The next pass finds nothing.</summary>
        public void IgnorePop() => ChangedCellList.Clear();

        private static List<Bubble?> PickAll(List<Cell> group)
        {
            List<Bubble?> bubbles = new(group.Count);
            foreach (var cell in group) bubbles.Add(cell.PickBubble());
            return bubbles;
        }

        /// <summary>It is matched through the bubble below it, and that one doesn't match.</summary>
        private static bool IsHeldByItsBase(Cell cell) =>
            cell.Bubble is { IsUseBaseBubbleType: true } && cell.BaseTypeBubble is { IsMatchable: false };
    }
}
