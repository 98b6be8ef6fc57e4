namespace Zorpa;

public partial class Cell
{
    /// <summary>The number of the last search that took this cell, which spares every search its list of visited cells.</summary>
    private int _takenBy;

    // Groups of cells that touch each other and show the same colour.
    public partial class CellGrid
    {
        /// <summary>For groups that are looked at and forgotten.</summary>
        private readonly List<Cell> _group = [];

        private int _search;

        /// <summary>Adds to the list what matches the cell, and what matches that. Cells on either list are passed over.</summary>
        public void InsertCellToPopList(Cell startCell, List<Cell> targetList, List<Cell> allProcessList)
        {
            BeginSearch(targetList, allProcessList);
            Grow(startCell, targetList, allProcessList);
        }

        /// <summary>The same, as if the cell showed that colour.</summary>
        public void InsertCellToPopListByID(Cell startCell, BubbleID? bubbleID, List<Cell> targetList, List<Cell> allProcessList)
        {
            BeginSearch(targetList, allProcessList);
            GrowAs(bubbleID, startCell, targetList, allProcessList);
        }

        /// <summary>Adds the cells of one kind that touch each other. Empty cells count as Normal.</summary>
        public void InsertCellToPopListByBubbleType(Cell startCell, List<Cell> targetList, BubbleType type)
        {
            BeginSearch(targetList);
            GrowByType(startCell, targetList, type);
        }

        /// <summary>The cell and all that match it. Null for no cell.</summary>
        public List<Cell>? ConnectedCellsByBubbleID(Cell? targetCell)
        {
            if (!targetCell.Exists()) return null;
            List<Cell> group = [targetCell];
            BeginSearch(group);
            Grow(targetCell, group);
            return group;
        }

        /// <summary>The cell and all that would match it if it showed that colour.</summary>
        public List<Cell>? ConnectedCellsByBubbleID(Cell? targetCell, BubbleID? bubbleHash)
        {
            if (!targetCell.Exists()) return null;
            List<Cell> group = [targetCell];
            BeginSearch(group);
            GrowAs(bubbleHash, targetCell, group);
            return group;
        }

        public List<Cell>? ConnectedCellsByBubbleTypeWithoutStartCell(Cell? targetCell, BubbleType type)
        {
            if (!targetCell.Exists()) return null;
            List<Cell> group = [targetCell];
            InsertCellToPopListByBubbleType(targetCell, group, type);
            group.RemoveAt(0);
            return group;
        }

        /// <summary>How many cells match this one, itself included. From three on they pop.</summary>
        public int CalculatePopCount(Cell? targetCell)
        {
            if (!targetCell.Exists()) return 0;
            BeginGroup(targetCell);
            BeginSearch(_group);
            Grow(targetCell, _group);
            return _group.Count;
        }

        /// <summary>The same, as if the cell showed that colour.</summary>
        public int CalculatePopCount(Cell? targetCell, BubbleID? bubbleID)
        {
            if (!targetCell.Exists()) return 0;
            BeginGroup(targetCell);
            BeginSearch(_group);
            GrowAs(bubbleID, targetCell, _group);
            return _group.Count;
        }

        /// <summary>Divides the whole board into groups and gives those of at least so many cells.</summary>
        public List<List<Cell>> GetCellConnectionListWithCount(int count)
        {
            List<List<Cell>> groups = [];
            BeginSearch();
            foreach (var cell in CellMap.Values)
            {
                if (!Take(cell)) continue;
                List<Cell> group = [cell];
                Grow(cell, group);
                if (group.Count >= count) groups.Add(group);
            }
            return groups;
        }

        private void BeginGroup(Cell cell)
        {
            _group.Clear();
            _group.Add(cell);
        }

        private void BeginSearch(params ReadOnlySpan<List<Cell>> taken)
        {
            _search++;
            foreach (var cells in taken)
            {
                foreach (var cell in cells) Take(cell);
            }
        }

        /// <summary>False when the running search has it already.</summary>
        private bool Take(Cell cell)
        {
            if (cell._takenBy == _search) return false;
            cell._takenBy = _search;
            return true;
        }

        /// <summary>Depth first: all that a neighbour leads to comes before the next neighbour.</summary>
        private void Grow(Cell from, List<Cell> group, List<Cell>? processed = null, TrialBoard? trial = null)
        {
            if (ColourToMatch(from, trial) is not { } colour) return;
            foreach (var cell in CellsOnRing(from, trial?.RadiusOf(from) ?? from.NeighborRadius))
            {
                if (ColourToMatch(cell, trial) != colour || !Take(cell)) continue;
                group.Add(cell);
                processed?.Add(cell);
                Grow(cell, group, processed, trial);
            }
        }

        private void GrowAs(BubbleID? colour, Cell from, List<Cell> group, List<Cell>? processed = null)
        {
            if (colour is null || !from.IsMatchable()) return;
            foreach (var cell in NeighborOf(from))
            {
                if (ColourToMatch(cell) != colour || group.Contains(cell)) continue;
                Take(cell);
                group.Add(cell);
                Grow(cell, group, processed);
            }
        }

        private void GrowByType(Cell from, List<Cell> group, BubbleType type)
        {
            foreach (var cell in NeighborOf(from))
            {
                if (cell.BubbleType != type || !Take(cell)) continue;
                group.Add(cell);
                GrowByType(cell, group, type);
            }
        }

        /// <summary>Null when what lies there matches nothing. Cells without a colour don't match each other.</summary>
        private static BubbleID? ColourToMatch(Cell cell, TrialBoard? trial = null)
        {
            var top = trial is null ? cell.Bubble : trial.TopOf(cell);
            if (top is not { IsMatchable: true }) return null;
            return trial is null ? cell.BubbleID : trial.ColourOf(cell);
        }
    }
}
