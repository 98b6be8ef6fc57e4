using System.Collections;

namespace Zorpa;

public partial class Cell
{
    public partial class CellGrid
    {
        /// <summary>Cells whose bubbles are on their way.</summary>
        private readonly LinkedList<Cell> _moveWaitList = [];

        public override void OnArrangeBubble()
        {
            foreach (var thing in AllOnCellObjects) thing.OnArrange();
            Util.Run(ArrangeOnCycle());
        }

        public override void OnArrangeAfterSkill() => Util.Run(ArrangeOnSkillCycle());

        /// <summary>Fills the board when the game starts, beside the turns.</summary>
        public virtual void ArrangeWithOutCycle()
        {
            Game.BlockPopBalanceInfo();
            Util.DelayedAction(() => Util.Run(DoArrangeWithOutCycle()), InGameTopBg.MISSION_DIMMED_DELAY * Game.ActionTimeScale);
        }

        /// <summary>Gives every bubble its new cell. What follows only shows it.</summary>
        public void ReadyToArrange()
        {
            _movePathFromBuilderList.Clear();
            _movePathForBubblesInMap.Clear();
            GenerateMovePath();
            foreach (var (bubbles, path) in _movePathForBubblesInMap)
            {
                path[0].PushBubbleListWithoutUpdatePosition(bubbles);
                path[0].SetMovePath(path);
            }
            ReserveBubbleByReserveType();
            foreach (var path in _movePathFromBuilderList)
            {
                foreach (var bubble in path[^1].GetReservedBubble()) bubble.Deactive();
                path[0].SetMovePath(path);
                path[0].DistanceFromBuilder = path.Count;
            }
        }

        /// <summary>Lets the bubbles flow to their cells.</summary>
        public virtual IEnumerator DoArrange()
        {
            if (_moveWaitList.Count == 0) yield break;
            foreach (var cell in _moveWaitList.ToArray()) cell.StartMove();
            // Begun after them, it ends in the very step in which the last one arrives.
            yield return Util.Run(AwaitArrivals());
            SoundManager.PlaySfx("bubble_down");
            foreach (var cell in GetCellList()) cell.OnArrangeEnd();
        }

        /// <summary>The bubbles of a cell have arrived.</summary>
        public void EndMove(Cell cell) => _moveWaitList.Remove(cell);

        /// <summary>There may be something to pop.</summary>
        public bool IsUnderChanging() => ChangedCellList.Count > 0;

        /// <summary>World units a step.</summary>
        public virtual float GetMoveSpeed(float currentTime) =>
            Game.MOVE_MAX_SPEED * Game.MOVE_SPEED_CURVE.At(currentTime) * Game.MOVE_MULTIPLIER;

        public void SwapBubble(Cell left, Cell right)
        {
            var (fromLeft, fromRight) = (left.PickAllBubbles(), right.PickAllBubbles());
            foreach (var bubble in fromLeft) right.Bubble = bubble;
            foreach (var bubble in fromRight) left.Bubble = bubble;
        }

        private IEnumerator AwaitArrivals()
        {
            do yield return null;
            while (_moveWaitList.Count > 0);
        }

        private IEnumerator ArrangeOnCycle() => Arrange(EndMyCycle);

        private IEnumerator ArrangeOnSkillCycle() => Arrange(EndSkillCycle);

        private IEnumerator DoArrangeWithOutCycle() => Arrange(Game.RestorePopBalanceInfo);

        /// <summary>Whatever goes wrong on the way, the end is told while there is a stage to hear it.</summary>
        private IEnumerator Arrange(Action tellEnd)
        {
            try
            {
                // A quick first shot can come while the board is still being filled.
                while (_moveWaitList.Count > 0) yield return null;
                ReadyToArrange();
                yield return Util.Run(DoArrange());
            }
            finally
            {
                if (Game.HasInstance()) tellEnd();
            }
        }
    }
}
