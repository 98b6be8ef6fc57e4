namespace Zorpa;

public partial class Cell
{
    public partial class CellGrid
    {
        /// <summary>
        /// Looks for a cell with three pairs around it that show one colour, or will be refilled and can get it. It runs
        /// within the step of a refill, so whatever can't beat the best find yet is given up early.
        /// </summary>
        private sealed class PatternSearch(CellGrid grid, int matchCount)
        {
            /// <summary>All three pairs fit: there is no larger pattern.</summary>
            private const int WholePattern = 6;

            private readonly int _fewestCells = Math.Max(matchCount, MIN_POP_NUM) - 1;
            private List<Cell> _best = [];
            private List<Cell> _candidate = [];
            private Cell? _bestCentre;
            private BubbleID? _bestColour;

            public PatternMakeInfo? Find()
            {
                var centres = grid.GetCellList();
                centres.Shuffle();
                foreach (var centre in centres)
                {
                    // Nobody can shoot at the others.
                    if (!centre.IsAttachable() || centre.HasObstacleBubble()) continue;
                    foreach (var offsets in PatternCheckCases)
                    {
                        TryAll(centre, offsets);
                        if (_best.Count >= WholePattern) return Found();
                    }
                }
                return Found();
            }

            private PatternMakeInfo? Found() =>
                _bestCentre.Exists() ? new(_bestCentre, _best, [.. grid.NeighborOf([.. _best, _bestCentre])], _bestColour) : null;

            /// <summary>Every choice of one pair in each of the three directions.</summary>
            private void TryAll(Cell centre, Pos3[] offsets)
            {
                if (offsets.Length < 3) return;
                var firsts = Pairs(centre, offsets[0]);
                if (firsts.Count == 0) return;
                var seconds = Pairs(centre, offsets[1]);
                if (seconds.Count == 0) return;
                var thirds = Pairs(centre, offsets[2]);
                foreach (var first in firsts)
                {
                    foreach (var second in seconds)
                    {
                        foreach (var third in thirds) Try(centre, first, second, third);
                    }
                }
            }

            /// <summary>The neighbour in that direction with each cell behind it that it matches, or could.</summary>
            private List<MatchedCellInfo> Pairs(Cell centre, Pos3 offset) =>
                grid.GetCell(centre.Pos3 + offset) is { BubbleType: BubbleType.Normal } neighbour && neighbour.IsAttachable()
                    ? neighbour.GetConnectedCellsWithEmptyCell(centre.Pos3 - neighbour.Pos3)
                    : [];

            private void Try(Cell centre, MatchedCellInfo first, MatchedCellInfo second, MatchedCellInfo third)
            {
                var colour = first.BubbleID ?? second.BubbleID ?? third.BubbleID;
                _candidate.Clear();
                AddFitting(first, colour);
                AddFitting(second, colour);
                AddFitting(third, colour);
                if (_candidate.Count <= _best.Count || _candidate.Count < _fewestCells || IsTouchingItsColour(centre, colour)) return;

                (_best, _candidate) = (_candidate, _best);
                (_bestCentre, _bestColour) = (centre, colour);
            }

            private void AddFitting(MatchedCellInfo pair, BubbleID? colour)
            {
                if (pair.BubbleID is null || pair.BubbleID == colour) _candidate.AddRange(pair.MatchCellList);
            }

            /// <summary>Then it would pop, or be larger, without the shot.</summary>
            private bool IsTouchingItsColour(Cell centre, BubbleID? colour)
            {
                if (colour is null) return false;
                if (IsShowing(centre, colour)) return true;
                foreach (var neighbour in grid.NeighborOf(centre))
                {
                    if (IsShowing(neighbour, colour) && !_candidate.Contains(neighbour)) return true;
                }
                foreach (var cell in _candidate)
                {
                    foreach (var neighbour in grid.NeighborOf(cell))
                    {
                        if (IsShowing(neighbour, colour) && !_candidate.Contains(neighbour)) return true;
                    }
                }
                return false;
            }

            private static bool IsShowing(Cell cell, BubbleID colour) =>
                cell.BubbleID == colour && cell.HasBubble() && cell.BubbleType == BubbleType.Normal;
        }
    }
}
