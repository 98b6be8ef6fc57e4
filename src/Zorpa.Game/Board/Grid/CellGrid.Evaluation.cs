namespace Zorpa;

public partial class Cell
{
    // What a player could do next.
    public partial class CellGrid
    {
        /// <summary>All places where that colour would pop something.</summary>
        public IEnumerable<PopInfo> GetPopInfoListOccurPop(BubbleID? id) =>
            CellMap.Values.Where(cell => cell.BubbleID != id).Select(cell => cell.GetPopInfoByID(id)).Where(info => info.Count >= MIN_POP_NUM);

        /// <summary>The same for the colour that is shot next, then for the one after it.</summary>
        public IEnumerable<PopInfo> GetPopinfoListByCurrentBubbles()
        {
            var infos = GetPopInfoListOccurPop(Game.Shooter.ShootBubbleId);
            return Game.Shooter.IsNextBubbleExist() ? infos.Concat(GetPopInfoListOccurPop(Game.Shooter.NextBubbleId)) : infos;
        }

        /// <summary>
        /// Pairs the cell with each of the three opposite to a direction that shows its colour or is still empty, in random order.
        /// </summary>
        public static List<MatchedCellInfo>? ConnectedCellsWithEmptyCell(Pos3 direction, Cell? targetCell)
        {
            if (!targetCell.Exists()) return null;
            List<MatchedCellInfo> matches = [];
            var cells = targetCell.GetCellsOnOffsideOf(direction);
            cells.Shuffle();
            foreach (var cell in cells)
            {
                var colour = ShownColour(targetCell) ?? ShownColour(cell);
                var isMatch = cell.BubbleType == BubbleType.Normal && colour is not null && ColourToMatch(cell) == colour;
                if (isMatch || !cell.HasBubble()) matches.Add(new MatchedCellInfo(colour, [targetCell, cell]));
            }
            return matches;
        }

        /// <summary>Lets the board flow in a trial, and gives the bubbles of all groups that come together by it.</summary>
        internal List<Bubble> FindPopsAfterFlow(TrialBoard trial)
        {
            if (_cellListForMove is null) SortMoveCellList();
            List<Cell> filled = [];
            Dictionary<Cell, Cell> sources = [];
            foreach (var cell in _cellListForMove!) RecursiveMoveBubbleByMovePath(sources, filled, cell, trial);

            List<Bubble> bubbles = [];
            BeginSearch();
            foreach (var cell in filled)
            {
                if (!Take(cell)) continue;
                List<Cell> group = [cell];
                Grow(cell, group, trial: trial);
                if (group.Count < MIN_POP_NUM) continue;
                foreach (var matched in group) bubbles.Add(trial.TopOf(matched)!);
            }
            return bubbles;
        }

        /// <summary>An emptied cell still remembers its last colour.</summary>
        private static BubbleID? ShownColour(Cell cell) => cell.HasBubble() ? cell.BubbleID : null;
    }
}
