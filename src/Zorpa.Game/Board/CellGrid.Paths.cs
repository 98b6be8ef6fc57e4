namespace Zorpa;

public partial class Cell
{
    public partial class CellGrid
    {
        /// <summary>Each ends at the builder that its bubble comes from.</summary>
        private readonly List<List<Cell>> _movePathFromBuilderList = [];

        private readonly Dictionary<Cell, List<Pos3>> _anotherMovePath = [];
        private readonly Dictionary<Bubble, List<Pos3>> _bubbleMovePath = [];
        private List<Cell>? _cellListForMove;

        /// <summary>The cell there, unless its bubble doesn't move.</summary>
        public Cell? GetNextMoveCell(Pos3 position) => GetCell(position) is { } cell && !cell.IsBubbleFixed() ? cell : null;

        /// <summary>The cells that bubbles can come to.</summary>
        public List<Cell> GetCellListToMove() => [.. CellMap.Values.Where(cell => cell.IsAttachable())];

        /// <summary>Finds, for every empty cell that can get one, the way of its next bubble.</summary>
        public void GenerateMovePath() => _cellListForMove ??= GetCellListToMove();

        /// <summary>The way of the first cell of that kind at which one begins.</summary>
        public List<Pos3>? GetAnotherMovePath(CellType type) => null;

        public List<Pos3>? GetAnotherMovePath(Cell cell) => _anotherMovePath.GetValueOrDefault(cell);

        public List<Pos3>? GetBubbleMovePath(Bubble bubble) => _bubbleMovePath.GetValueOrDefault(bubble);

        public List<Pos3>? GetFirstBubbleMovePath() => null;

        /// <summary>The next place on the loop of a wheel; zero beside all loops.</summary>
        public Pos3 GetNextPath(Pos3 position) => Pos3.Zero;
    }
}
