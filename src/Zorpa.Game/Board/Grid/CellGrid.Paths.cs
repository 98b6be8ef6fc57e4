namespace Zorpa;

public partial class Cell
{
    public partial class CellGrid
    {
        /// <summary>The ways of new bubbles, in the order in which they are made. Each ends at its builder.</summary>
        protected readonly List<List<Cell>> _movePathFromBuilderList = [];

        /// <summary>The ways of bubbles that the board had already.</summary>
        private readonly Dictionary<List<Bubble>, List<Cell>> _movePathForBubblesInMap = [];

        /// <summary>The cells that bubbles can come to, the lowest first.</summary>
        private List<Cell>? _cellListForMove;

        /// <summary>The cell there, unless its bubble doesn't move.</summary>
        public Cell? GetNextMoveCell(Pos3 position) => GetCell(position) is { } cell && !cell.IsBubbleFixed() ? cell : null;

        public List<Cell> GetCellListToMove() => GetCellList().FindAll(cell => cell.IsAttachable());

        /// <summary>The lowest cells ask for bubbles first.</summary>
        public void SortMoveCellList() =>
            _cellListForMove =
            [
                .. GetCellListToMove().OrderBy(cell => cell.HeightFromBottom).ThenBy(cell => cell.Pos3.ToVector3().Y)
            ];

        /// <summary>Finds the way of the next bubble of every empty cell, and takes those that the board has from their places.</summary>
        public void GenerateMovePath()
        {
            if (_cellListForMove is null) SortMoveCellList();
            foreach (var cell in _cellListForMove!)
            {
                cell._isPathBlocked = false;
                cell._cachedPath.Clear();
            }
            foreach (var cell in _cellListForMove)
            {
                if (!cell.CanBringBubbleFromOthers()) continue;
                if (cell._cachedPath.Count > 0) _movePathFromBuilderList.Add(cell._cachedPath);
                else if (!FindWay(cell)) continue;
                _moveWaitList.AddLast(cell);
            }
        }

        private bool FindWay(Cell cell)
        {
            var path = cell.GetMovePath();
            if (path.Count == 0) return false;
            if (path[^1].IsBuilder())
            {
                _movePathFromBuilderList.Add(path);
                // All cells on the way are empty too, so each gets a bubble of its own from the same builder.
                for (var i = 1; i < path.Count - 1; i++)
                    if (path[i]._cachedPath.Count == 0) path[i]._cachedPath.AddRange(path[i..]);
            }
            else
            {
                // What lay there is on its way; its cell asks for another when its turn comes.
                _movePathForBubblesInMap.Add(path[^1].PickAllBubbles(), path);
            }
            return true;
        }
    }
}
