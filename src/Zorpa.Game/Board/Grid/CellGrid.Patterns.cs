/*
 * Prepares a refill after which one shot can complete a group. A PatternSearch finds the centre
 * and the cells around it; BuildSpecialPattern then gives each builder path a bubble that suits
 * its target and reserves the ball to shoot. The paths and the record in _refill are shared with
 * the ordinary refill, which takes over when false comes back, so nothing may be reserved before
 * the last check has passed.
 */
namespace Zorpa;

public partial class Cell
{
    public partial class CellGrid
    {
        /// <summary>How a pattern may lie around its centre, tried in this order.</summary>
        private static readonly Pos3[][] PatternCheckCases =
        [
            [Pos3.LeftUp, Pos3.RightUp, Pos3.Down],
            [Pos3.LeftDown, Pos3.RightDown, Pos3.Up],
            [Pos3.LeftUp, Pos3.RightDown],
            [Pos3.RightUp, Pos3.LeftDown],
            [Pos3.Up, Pos3.Down],
        ];

        /// <summary>The largest pattern that the board is nearly ready for, if there is any.</summary>
        public PatternMakeInfo? GetSpecialPattern(int matchCount) => new PatternSearch(this, matchCount).Find();

        /// <summary>Refills the board so that one shot completes a pattern; false when no place offers itself.</summary>
        public bool BuildSpecialPattern()
        {
            if (Game.IsReplayGame() || Game.BubbleFactory.HasReservedShootBubble()) return false;
            foreach (var path in _movePathFromBuilderList)
            {
                // A single path that ends at another kind of builder rules the pattern out, since
                // all paths are filled together.
                if (!path[^1].IsSpecialPatternMakeBuilder()) return false;
            }
            if (GetSpecialPattern(MIN_POP_NUM) is not { } pattern) return false;

            Game.BlockPopBalanceInfo();
            try
            {
                RefillWith(pattern);
            }
            finally
            {
                // Runs even when a reservation throws, so that the block doesn't outlast this
                // refill.
                Game.RestorePopBalanceInfo();
            }
            return true;
        }

        private void RefillWith(PatternMakeInfo pattern)
        {
            var factory = Game.BubbleFactory;
            var centre = pattern.CenterCell;
            var except = centre.GetTypesFromNeighborToAvoidPop();
            // The centre must differ from the pattern's colour, or the group could be complete
            // before the shot.
            if (pattern.BubbleHashForPattern is { } shown) except.Add(shown);
            var centreColour = centre.HasBubble() && centre.BubbleID is { } own ? own : factory.GetBubbleHashExcept(except);
            except.Add(centreColour);

            var colour = pattern.BubbleHashForPattern ?? factory.GetBubbleHashExcept(except);
            // If the choice gave no normal colour, only the centre's colour stays excluded.
            if (!colour.IsNormalBubble) colour = factory.GetBubbleHashExcept([centreColour]);

            foreach (var path in _movePathFromBuilderList)
            {
                var (target, builder) = (path[0], path[^1]);
                // Repeat looks these places up to reserve a normal bubble there instead of
                // generating one.
                if (pattern.Decides(target)) _refill.Pattern.Add(target.Pos3.ToText());
                if (target == centre) builder.ReserveNormalBubble(centreColour, target);
                else if (pattern.PatternCellList.Contains(target)) builder.ReserveNormalBubble(colour, target);
                else if (pattern.AroundCellsOfPatternCells.Contains(target))
                {
                    builder.ReserveBubble(factory.BuildRandomBubbleExcept([.. target.GetTypesFromNeighborToAvoidPop(), centreColour, colour]), target);
                }
                else builder.GenerateBubble(target, ReserveType.COMBO_BLOCK);
            }
            // The ball takes the pattern's colour, not the centre's: with a blue centre among red
            // cells, red is reserved.
            factory.ReserveShootBubbleBy(colour);
            _refill.Ball = colour.BubbleIdStr;
        }
    }
}
