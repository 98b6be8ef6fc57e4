using System.Collections;

namespace Zorpa;

public partial class Cell
{
    /// <summary>
    /// The cells at one distance from a place, counter-clockwise from the upper right. Every walk looks them up anew, and
    /// a plain foreach costs no memory.
    /// </summary>
    public readonly struct Ring(CellGrid grid, Pos3 center, int radius) : IEnumerable<Cell>
    {
        public Enumerator GetEnumerator() => new(grid, center, radius);

        IEnumerator<Cell> IEnumerable<Cell>.GetEnumerator() => GetEnumerator();

        IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

        public struct Enumerator(CellGrid? grid, Pos3 center, int radius) : IEnumerator<Cell>
        {
            private int _place = -1;

            public Cell Current { get; private set; } = null!;

            readonly object IEnumerator.Current => Current;

            public bool MoveNext()
            {
                var places = !grid.Exists() ? 0 : radius == 0 ? 1 : radius * Pos3Helper.NEIBOR_COUNT;
                while (++_place < places)
                {
                    if (grid!.GetCell(center + Pos3Helper.OnRing(radius, _place)) is not { } cell) continue;
                    Current = cell;
                    return true;
                }
                return false;
            }

            public void Reset() => _place = -1;

            public readonly void Dispose() { }
        }
    }
}
