namespace Zorpa;

public partial class Cell
{
    public partial class CellGrid
    {
        /// <summary>What every cell holds now.</summary>
        public List<RestoreInfo> GetGridInfos() => [];

        /// <summary>Gives the cell at the snapshot's place what it held then.</summary>
        public void Restore(RestoreInfo snapshot) { }

        /// <summary>Gives a cell the bubbles of a snapshot. What was spat out appears with a motion.</summary>
        public void RestoreBubbles(RestoreInfo snapshot, Cell target, bool asVomit) { }

        public void RestoreOnCellObject(RestoreInfo snapshot, Cell target) { }
    }
}
