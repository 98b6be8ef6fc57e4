namespace Zorpa;

public partial class Cell
{
    public partial class CellGrid
    {
        /// <summary>For each grid, the place that follows each place on the loop of a wheel.</summary>
        private readonly List<Dictionary<string, Pos3>> _cellMovePathMapList = [];

        private readonly Dictionary<Cell, List<Pos3>> _anotherMovePath = [];
        private readonly Dictionary<Bubble, List<Pos3>> _bubbleMovePath = [];

        private Dictionary<string, Pos3>? CellMovePathMap => _cellMovePathMapList.ElementAtOrDefault(_gridIdx);

        /// <summary>Lays out the ways that a grid's map names: the loops of wheels, and those for whatever walks.</summary>
        public void PrepareMoveMovePath(Template template)
        {
            _cellMovePathMapList.Add([]);
            PrepareWheelPath(template);
            PrepareBubbleMovePath(template);
        }

        /// <summary>The named ways that touch a cell of that kind.</summary>
        public List<List<Pos3>> GetCellMovePath(Template template, CellType type) =>
            PathsOf(template).FindAll(path => path.Count == 0 || path.Exists(place => GetCell(place)?.Type == type));

        /// <summary>The next place on the loop of a wheel; zero beside all loops.</summary>
        public Pos3 GetNextPath(Pos3 position) => CellMovePathMap?.GetValueOrDefault(position.ToKey()) ?? Pos3.Zero;

        public List<Pos3>? GetAnotherMovePath(Cell cell) => _anotherMovePath.GetValueOrDefault(cell);

        /// <summary>The way of the first cell of that kind from which one leads.</summary>
        public List<Pos3>? GetAnotherMovePath(CellType type) =>
            _anotherMovePath.FirstOrDefault(way => way.Key.Type == type).Value;

        public List<Pos3>? GetBubbleMovePath(Bubble bubble) => _bubbleMovePath.GetValueOrDefault(bubble);

        public List<Pos3>? GetFirstBubbleMovePath() => _bubbleMovePath.Values.FirstOrDefault();

        private void PrepareBubbleMovePath(Template template)
        {
            var paths = PathsOf(template);
            paths.Reverse();
            foreach (var path in paths)
            {
                if (path.Count == 0 || GetCell(path[0]) is not { } cell) continue;
                if (cell.Bubble is { } bubble) _bubbleMovePath.Add(bubble, path);
                else _anotherMovePath.Add(cell, path);
            }
        }

        private static List<List<Pos3>> PathsOf(Template template) => template.CellPathList.ConvertAll(info => info.PathList ?? []);
    }
}
