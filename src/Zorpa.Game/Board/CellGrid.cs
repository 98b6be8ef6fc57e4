namespace Zorpa;

public partial class Cell
{
    /// <summary>The board of a stage: its cells, one map of them for each grid that the stage has.</summary>
    public partial class CellGrid : BaseActor
    {
        /// <summary>The smallest group that pops.</summary>
        public const int MIN_POP_NUM = 3;

        public const int MAX_GRID_RADIUS = 99;
        public const float CoinSpawnDelay = 1;

        private int _gridIdx;

        /// <summary>How a builder chooses the next bubble.</summary>
        public enum ReserveType { RANDOM, SPECIAL_BLOCK, COMBO_BLOCK, COMBO_ENABLE, REPLAY }

        /// <summary>Cells whose bubbles changed since matches were last looked for.</summary>
        public List<Cell> ChangedCellList { get; private set; } = [];

        /// <summary>Cells that matches have already been looked for from.</summary>
        public List<Cell> AlreadyProcessCellList { get; } = [];

        public List<BubbleType> WorkingBubbleTypesOnThisTurn { get; } = [];

        public List<BubbleType> WorkingObjectTypesOnThisTurn { get; } = [];

        public List<Cell> WorkAffectedCellsOnThisTurn { get; } = [];

        public List<Dictionary<string, Cell>> CellMapList { get; set; } = [];

        /// <summary>The grid that is played.</summary>
        public Dictionary<string, Cell> CellMap => CellMapList.Count == 0 ? null! : CellMapList[_gridIdx];

        /// <summary>The next one is filled.</summary>
        public void GoNextGridWithoutViewChange() => _gridIdx++;

        public Cell? GetCell(Pos3 position) => GetCell(position.ToKey());

        public Cell? GetCell(string key) => CellMap.GetValueOrDefault(key);
    }
}
