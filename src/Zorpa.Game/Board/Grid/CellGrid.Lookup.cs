using System.Numerics;

namespace Zorpa;

public partial class Cell
{
    // Lists are the caller's own.
    public partial class CellGrid
    {
        public List<Cell> AllCells => [.. CellMap.Values];

        /// <summary>What is seen: the top bubble of every cell.</summary>
        public List<Bubble> AllBubbles
        {
            get
            {
                var bubbles = new List<Bubble>();
                foreach (var cell in CellMap.Values)
                {
                    if (cell.Bubble is { } bubble) bubbles.Add(bubble);
                }
                return bubbles;
            }
        }

        /// <summary>Each once, however many cells it covers.</summary>
        public List<BaseOnCellObject> AllOnCellObjects => [.. CellMap.Values.SelectMany(cell => cell._attachedObjects).Distinct()];

        public List<Cell> CellsWithOnCellObject => [.. CellMap.Values.Where(cell => cell.HasOnCellObject())];

        /// <summary>Where a place of the board lies in the world, whether it has a cell or not.</summary>
        public Vector3 PlaceOf(Pos3 position) => position.ToVector3() + Transform.Position;

        public Cell? GetCell(Pos3 position) => GetCell(position.ToKey());

        public Cell? GetCell(string key) => CellMap.GetValueOrDefault(key);

        public List<Cell> GetCellList() => AllCells;

        public List<Cell> GetAllCellsByType(CellType type) => [.. CellMap.Values.Where(cell => cell.Type == type)];

        public int GetCellCount() => CellMap.Values.Count(cell => !cell.IsBuilder());

        public int GetObjectCount(BubbleID? identity) => CellMap.Values.Count(cell => cell.BubbleID == identity);

        public int GetObjectCount(BubbleType type) => CellMap.Values.Count(cell => cell.HasBubble(type));

        public int GetObjectCount(OnCellObjectType type) => CellMap.Values.Count(cell => cell.HasOnCellObject(type));

        public Cell? GetBottomCell() => CellMap.Values.MinBy(HeightOf);

        public Cell? GetTopCell() => CellMap.Values.MaxBy(HeightOf);

        public Vector3 GetCenterWorldPosition() => new(0, MiddleHeight(), 0);

        /// <summary>The cell in the middle of the board, from which skills measure.</summary>
        public Pos3 GetCenterCellPos() => Pos3Helper.ToPos3(new Vector3(0, MiddleHeight() - Transform.Position.Y - 0.1f, 0));

        private float MiddleHeight()
        {
            var heights = CellMap.Values.Where(cell => !cell.IsBuilder()).Select(HeightOf).ToList();
            return heights.Count == 0 ? 0 : (heights.Max() + heights.Min()) * 0.5f;
        }

        private static float HeightOf(Cell cell) => cell.Transform.Position.Y;
    }
}
