using System.Collections;

namespace Zorpa;

public partial class Cell
{
    public partial class CellGrid
    {
        private readonly LinkedList<Cell> _moveWaitList = [];

        public override void OnArrangeBubble() => EndMyCycle();

        public override void OnArrangeAfterSkill() => EndSkillCycle();

        /// <summary>Fills the board when the game starts, beside the turns.</summary>
        public virtual void ArrangeWithOutCycle() { }

        /// <summary>Gives every bubble its new cell. What follows only shows it.</summary>
        public void ReadyToArrange() => _movePathFromBuilderList.Clear();

        /// <summary>Lets the bubbles flow to their cells.</summary>
        public virtual IEnumerator DoArrange()
        {
            yield break;
        }

        /// <summary>The bubbles of a cell have arrived.</summary>
        public void EndMove(Cell cell) => _moveWaitList.Remove(cell);

        /// <summary>There may be something to pop.</summary>
        public bool IsUnderChanging() => ChangedCellList.Count > 0;

        /// <summary>World units a step.</summary>
        public virtual float GetMoveSpeed(float currentTime) =>
            Game.MOVE_MAX_SPEED * Game.MOVE_SPEED_CURVE.At(currentTime) * Game.MOVE_MULTIPLIER;

        public void SwapBubble(Cell left, Cell right) { }
    }
}
