using System.Numerics;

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

        private readonly Dictionary<string, Cell> _noCells = [];
        private readonly List<Pos3> _shootBlockObjects = [];
        private int _gridIdx;

        /// <summary>How a builder chooses the next bubble.</summary>
        public enum ReserveType { RANDOM, SPECIAL_BLOCK, COMBO_BLOCK, COMBO_ENABLE, REPLAY }

        /// <summary>Cells whose bubbles changed since matches were last looked for.</summary>
        public List<Cell> ChangedCellList { get; } = [];

        /// <summary>Cells that matches have already been looked for from.</summary>
        public List<Cell> AlreadyProcessCellList { get; } = [];

        public List<BubbleType> WorkingBubbleTypesOnThisTurn { get; } = [];

        public List<BubbleType> WorkingObjectTypesOnThisTurn { get; } = [];

        public List<Cell> WorkAffectedCellsOnThisTurn { get; } = [];

        public List<Dictionary<string, Cell>> CellMapList { get; set; } = [];

        /// <summary>The grid that is played; without cells before there is one.</summary>
        public Dictionary<string, Cell> CellMap => _gridIdx < CellMapList.Count ? CellMapList[_gridIdx] : _noCells;

        /// <summary>Makes room for every grid that has cells.</summary>
        public void InitGrid(QuentaStage stage)
        {
            foreach (var template in stage.Templates)
            {
                if (template.Units.Count > 0) CellMapList.Add([]);
            }
            _gridIdx = 0;
            ResetEnableCombo();
        }

        /// <summary>Takes a cell in at its position, unless there is one already.</summary>
        public void Add(Cell cell)
        {
            if (!CellMap.TryAdd(cell.Pos3.ToKey(), cell)) return;
            cell.Attach(Object);
            if (_cellListForMove is not { } moving || moving.Contains(cell) || !cell.IsAttachable()) return;
            moving.Add(cell);
            SortMoveCellList();
        }

        /// <summary>Hides the cell, and takes it off the board if it is the one that lies there.</summary>
        public void RemoveCell(Cell cell)
        {
            _cellListForMove?.Remove(cell);
            if (GetCell(cell.Pos3) == cell) CellMap.Remove(cell.Pos3.ToKey());
            cell.Deactive();
        }

        /// <summary>The next grid is filled.</summary>
        public void GoNextGridWithoutViewChange() => _gridIdx++;

        /// <summary>All are filled; the first one is played, and the others wait unseen.</summary>
        public void ResetGridIndexAfterInit()
        {
            _gridIdx = 0;
            for (var i = 0; i < CellMapList.Count; i++) ShowGrid(i, isShown: i == _gridIdx);
        }

        /// <summary>Plays the next grid. The last one stays.</summary>
        public void GoNextGrid()
        {
            if (_gridIdx + 1 >= CellMapList.Count) return;
            ShowGrid(++_gridIdx, isShown: true);
        }

        /// <summary>Puts the middle of the board a little above that of the screen.</summary>
        public virtual void ArrangeCenterPosition()
        {
            var places = GetCellListToMove().ConvertAll(cell => cell.Transform.LocalPosition);
            if (places.Count == 0) return;
            var middle = (places.Aggregate(Vector3.Max) + places.Aggregate(Vector3.Min)) * 0.5f;
            Transform.Position = new Vector3(-middle.X, 1.1f - middle.Y + IngameCamera.GetCameraPos(), 0);
        }

        /// <summary>Nothing can be shot there until that is taken back.</summary>
        public void AddShootBlockPosition(Pos3 position)
        {
            if (!IsShootBlocked(position)) _shootBlockObjects.Add(position);
        }

        public void RemoveShootBlockPosition(Pos3 position) => _shootBlockObjects.Remove(position);

        public bool IsShootBlocked(Pos3 position) => _shootBlockObjects.Contains(position);

        private void ShowGrid(int index, bool isShown)
        {
            foreach (var cell in CellMapList[index].Values) cell.Object.IsActive = isShown;
            foreach (var rope in _ropeCellMapList[index].Values) rope.Object.IsActive = isShown;
        }
    }
}
