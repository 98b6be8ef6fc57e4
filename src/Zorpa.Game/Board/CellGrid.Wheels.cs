using System.Collections;

namespace Zorpa;

public partial class Cell
{
    public partial class CellGrid
    {
        /// <summary>Turns the wheels, then goes on with the turn.</summary>
        public IEnumerator DoCellMove(Action? callback)
        {
            yield return DoWheelMove();
            callback?.Invoke();
            EndMyCycle();
        }

        /// <summary>Every wheel goes on by one place of its loop.</summary>
        public IEnumerator DoWheelMove()
        {
            yield break;
        }
    }
}
