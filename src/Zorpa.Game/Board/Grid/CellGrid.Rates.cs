namespace Zorpa;

public partial class Cell
{
    // How open or blocked the board is, as shares from 0 to 1. A share of nothing is 0.
    public partial class CellGrid
    {
        /// <summary>Bubbles that no shot can replace.</summary>
        public float GetObstacleBubbleRate() => Share(AllBubbles, bubble => !bubble.IsShootable);

        /// <summary>Builders without a neighbour that takes their bubbles and can be shot at.</summary>
        public float GetBlockedBuilderRate() => Share(BuilderCells(), builder => !NeighborOf(builder).Any(cell => PullsFrom(cell, builder) && cell.IsShootable()));

        /// <summary>Cells that wait for a bubble.</summary>
        public float GetOpenCellRate() => Share(CellMap.Values, cell => cell.IsAttachable() && !cell.HasBubble());

        public float GetMissionCellRate() => Share(CellMap.Values, cell => cell.HasMissionPop());

        /// <summary>Of the cells with a goal, those that can't be shot at.</summary>
        public float GetMissionCellUnderObstaclesRate() => Share(CellMap.Values.Where(cell => cell.HasMission()), cell => !cell.IsShootable());

        public IEnumerable<Cell> BuilderCells() => CellMap.Values.Where(cell => cell.IsBuilder());

        private static bool PullsFrom(Cell cell, Cell source) => cell.NextCellPos3s.Contains(source.Pos3 - cell.Pos3);

        private static float Share<T>(IEnumerable<T> all, Func<T, bool> isCounted)
        {
            var (counted, count) = (0, 0);
            foreach (var thing in all)
            {
                count++;
                if (isCounted(thing)) counted++;
            }
            return count == 0 ? 0 : (float)counted / count;
        }
    }
}
