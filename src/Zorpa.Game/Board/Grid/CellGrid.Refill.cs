namespace Zorpa;

public partial class Cell
{
    public partial class CellGrid
    {
        /// <summary>Whether this turn's draw for a pattern was made.</summary>
        private bool _isBestPickCaculated;

        /// <summary>Gives every path that begins at a builder its new bubble: once a turn perhaps a pattern, else plainly.</summary>
        public virtual void ReserveBubbleByReserveType()
        {
            // A cell whose bubble has just left still shows its colour, which nobody needs to avoid.
            foreach (var path in _movePathFromBuilderList) path[0].BubbleID = null;

            var isDrawn = _isBestPickCaculated;
            _isBestPickCaculated = true;
            if (isDrawn || !IsBestPick() || !BuildSpecialPattern()) ReserveBubble();
        }

        /// <summary>Each bubble is chosen by itself.</summary>
        public virtual void ReserveBubble()
        {
            foreach (var path in _movePathFromBuilderList) path[^1].GenerateBubble(path[0], GetReserveType());
        }

        public static bool IsBestPick() => RandomHelper.Random(0, 100) < Game.BEST_PICK_PER;

        public ReserveType GetReserveType() =>
            Game.Pops.ComboCount > Game.MAX_COMBO_COUNT || RandomHelper.Random(0, 100) < Game.COMBO_BLOCK_PER
                ? ReserveType.COMBO_BLOCK
                : ReserveType.RANDOM;

        /// <summary>The colours that can be seen on the board, each once.</summary>
        public List<BubbleID> GetBubbleNormalIdsOnGrid() =>
            [.. CellMap.Values.Select(cell => cell.BubbleID).OfType<BubbleID>().Where(id => id.IsNormalBubble).Distinct()];
    }
}
