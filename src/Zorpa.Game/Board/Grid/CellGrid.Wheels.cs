/*
 * Moves the wheels of the played grid one place along their closed loops and animates the ropes
 * there. PrepareWheelPath must have run for each grid in the order of CellMapList, because
 * _gridIdx picks from both lists; it also fills CellMovePathMap, by which IsOnLoop finds the
 * wheels that can move. During a step the wheels are out of CellMap, and each returns when it
 * arrives, so the move cells are sorted only after the last one stops.
 */
using System.Collections;

namespace Zorpa;

public partial class Cell
{
    public partial class CellGrid
    {
        /// <summary>For each grid, the pictures of the loops.</summary>
        private readonly List<Dictionary<string, Cell>> _ropeCellMapList = [];

        /// <summary>Turns the wheels, then goes on with the turn.</summary>
        public IEnumerator DoCellMove(Action? callback)
        {
            try
            {
                yield return DoWheelMove();
                callback?.Invoke();
            }
            finally
            {
                // This also runs when the step throws or the coroutine is disposed, so the cycle
                // ends either way unless the game itself is gone.
                if (Game.HasInstance()) EndMyCycle();
            }
        }

        /// <summary>Every wheel goes on by one place of its loop.</summary>
        public IEnumerator DoWheelMove()
        {
            if (!Game.Cycle.IsGameStatePlay()) yield break;
            // Arrivals write to this same map even if _gridIdx changes meanwhile.
            var cells = CellMap;
            var wheels = GetAllCellsByType(CellType.WHEELS).OfType<WheelsCell>().Where(IsOnLoop).ToList();
            if (wheels.Count == 0) yield break;

            foreach (var rope in _ropeCellMapList[_gridIdx].Values.OfType<WheelsRopeCell>())
            {
                if (!IsGap(rope.Pos3, GetNextPath(rope.Pos3))) rope.PlayRopeAnim();
            }
            foreach (var wheel in wheels)
            {
                // They go into each other's places, so all leave before the first arrives.
                cells.Remove(wheel.Pos3.ToKey());
                var next = GetNextPath(wheel.Pos3);
                // The callback must not run before this loop ends: a wheel entered at the place of
                // one still to leave would be taken out by that one's Remove.
                wheel.WheelMove(IsGap(wheel.Pos3, next) ? CellMoveType.WARP : CellMoveType.NORMAL, next, () =>
                {
                    cells[wheel.Pos3.ToKey()] = wheel;
                    ChangedCellList.Add(wheel);
                });
            }
            SoundManager.PlaySfx("bubble_conveyer");
            yield return Util.WaitForSeconds(0.55f);
            do yield return null;
            while (wheels.Exists(wheel => wheel.IsTravelling));
            SortMoveCellList();
        }

        /// <summary>Lays a rope along every loop and hangs its wheels on it, which turn right and left by turns, like gears.</summary>
        private void PrepareWheelPath(Template template)
        {
            Dictionary<string, Cell> ropes = [];
            // Added even when the template has no loops, so that the index of each grid still
            // fits.
            _ropeCellMapList.Add(ropes);
            foreach (var loop in GetCellMovePath(template, CellType.WHEELS))
            {
                // Only wheels flip this: wheel, empty place, wheel gives right, left.
                var isRight = true;
                var direction = BubbleMoveType.DOWN;
                for (var i = 0; i < loop.Count; i++)
                {
                    // The modulo closes the loop: with three places, the last (2) leads to (2 + 1)
                    // % 3 = 0.
                    var (place, next) = (loop[i], loop[(i + 1) % loop.Count]);
                    CellMovePathMap![place.ToKey()] = next;
                    // Across a gap the rope keeps its direction.
                    if (!IsGap(place, next)) direction = GetMoveDirection(next, place);
                    if (MakeRope(place, direction) is { } rope)
                    {
                        ropes.Add(place.ToKey(), rope);
                        if (i == loop.Count - 1 && IsGap(place, next)) rope.EndRope();
                    }
                    if (GetCell(place) is not WheelsCell wheel) continue;
                    wheel.SetWheelMoveInfo(isRight);
                    isRight = !isRight;
                }
            }
        }

        private WheelsRopeCell? MakeRope(Pos3 place, BubbleMoveType direction)
        {
            if (QuentaResources.Cell(CellType.WHEELS_ROPE) is not WheelsRopeCell rope) return null;
            rope.Attach(Object);
            rope.SetRopeMoveInfo(direction);
            rope.Pos3 = place;
            return rope;
        }

        private bool IsOnLoop(Cell cell) => CellMovePathMap?.ContainsKey(cell.Pos3.ToKey()) ?? false;

        private static bool IsGap(Pos3 place, Pos3 next) => GetMoveDirection(next, place) == BubbleMoveType.WARP;
    }
}
