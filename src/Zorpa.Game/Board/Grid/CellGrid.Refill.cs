namespace Zorpa;

public partial class Cell
{
    public partial class CellGrid
    {
        /// <summary>Whether this turn's draw for a pattern was made.</summary>
        private bool _isBestPickCaculated;

        private Refill _refill = new();

        /// <summary>Gives every path that begins at a builder its new bubble: once a turn perhaps a pattern, else plainly.</summary>
        public virtual void ReserveBubbleByReserveType()
        {
            // A cell whose bubble has just left still shows its colour, which nobody needs to avoid.
            foreach (var path in _movePathFromBuilderList) path[0].BubbleID = null;

            if (Game.Witness?.NextRefill() is { } written)
            {
                Repeat(written);
                return;
            }
            _refill = new Refill();
            var isDrawn = _isBestPickCaculated;
            _isBestPickCaculated = true;
            if (isDrawn || !IsBestPick() || !BuildSpecialPattern()) ReserveBubble();
            if (Game.Witness is { } witness) Tell(witness);
        }

        /// <summary>Each bubble is chosen by itself.</summary>
        public virtual void ReserveBubble()
        {
            foreach (var path in _movePathFromBuilderList) path[^1].GenerateBubble(path[0], GetReserveType());
        }

        /// <summary>What a written game got there, or any colour where it got none.</summary>
        public BubbleID GetWrittenColour(Cell target) =>
            _refill.Colours.TryGetValue(target.Pos3.ToText(), out var colour) ? BubbleFactory.GetBubbleId(colour) : Game.BubbleFactory.GetRandBubbleID();

        public static bool IsBestPick() => RandomHelper.Random(0, 100) < Game.BEST_PICK_PER;

        public ReserveType GetReserveType() =>
            Game.Pops.ComboCount > Game.MAX_COMBO_COUNT || RandomHelper.Random(0, 100) < Game.COMBO_BLOCK_PER
                ? ReserveType.COMBO_BLOCK
                : ReserveType.RANDOM;

        private void Repeat(Refill written)
        {
            _refill = written;
            foreach (var path in _movePathFromBuilderList)
            {
                var (target, builder) = (path[0], path[^1]);
                if (written.Pattern.Contains(target.Pos3.ToText())) builder.ReserveNormalBubble(GetWrittenColour(target), target);
                else builder.GenerateBubble(target, ReserveType.REPLAY);
            }
            if (written.Ball is { } ball) Game.BubbleFactory.ReserveShootBubbleBy(BubbleFactory.GetBubbleId(ball));
        }

        private void Tell(IGameWitness witness)
        {
            foreach (var path in _movePathFromBuilderList)
            {
                if (path[0].Bubble?.ID is { IsNormalBubble: true } colour) _refill.Colours[path[0].Pos3.ToText()] = colour.BubbleIdStr;
            }
            witness.OnRefill(_refill);
        }

        /// <summary>The colours that can be seen on the board, each once.</summary>
        public List<BubbleID> GetBubbleNormalIdsOnGrid() =>
            [.. CellMap.Values.Select(cell => cell.BubbleID).OfType<BubbleID>().Where(id => id.IsNormalBubble).Distinct()];
    }
}
