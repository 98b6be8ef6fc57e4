/*
 * Lays out equally sized cells row by row. Widths are arranged before heights are measured, so the
 * pass across settles how many columns fit and keeps that in _columnsNow. Sum and Arrange for the
 * other axis then derive the rows from it.
 */
using System.Numerics;

namespace Zorpa.Engine;

/// <summary>Elements of one size in rows, from the upper left.</summary>
public sealed class GridLayout : LayoutGroup
{
    private int _columnsNow = 1;

    /// <summary>The size that every element gets.</summary>
    [Authored] public Vector2 Cell { get; set => Change(ref field, value); } = new(100);

    [Authored] public Vector2 Spacing { get; set => Change(ref field, value); }

    /// <summary>How many stand in a row; 0 is as many as fit.</summary>
    [Authored] public int Columns { get; set => Change(ref field, value); }

    private protected override Demand Ask(Area area, LayoutItem? item, int axis) => Demand.Fixed(Cell[axis]);

    private protected override Demand Sum(SlotList slots, int axis)
    {
        // Rounds up so that a part-filled row counts: 7 elements in 3 columns give (7 + 3 - 1) / 3
        // = 3 rows.
        if (axis == 1) return Demand.Fixed(LengthOf((slots.Count + _columnsNow - 1) / _columnsNow, axis));
        return Columns > 0
            ? Demand.Fixed(LengthOf(Math.Min(Columns, slots.Count), axis))
            : new Demand(LengthOf(Math.Min(1, slots.Count), axis), LengthOf(slots.Count, axis), 0);
    }

    private protected override void Arrange(SlotList slots, int axis, float room)
    {
        if (axis == 0)
        {
            // A row has one gap fewer than cells, so one gap is added to the room: 320 with cells
            // of 100 and gaps of 10 gives 330.01 / 110, so 3.
            var columns = Columns > 0 ? Columns : Math.Max(1, (int)((room + Spacing.X + 0.01f) / (Cell.X + Spacing.X)));
            // Another column count moves elements to other rows even when their heights and the
            // room are the same.
            if (columns != _columnsNow) Forget(axis: 1);
            _columnsNow = columns;
        }
        var used = axis == 0 ? Math.Min(_columnsNow, slots.Count) : (slots.Count + _columnsNow - 1) / _columnsNow;
        var start = (room - LengthOf(used, axis)) * Lead(axis);
        for (var i = 0; i < slots.Count; i++)
        {
            var place = axis == 0 ? i % _columnsNow : i / _columnsNow;
            Put(slots[i].Area, axis, start + place * (Cell[axis] + Spacing[axis]), Cell[axis], Cell[axis]);
        }
    }

    private float LengthOf(int cells, int axis) => cells == 0 ? 0 : cells * Cell[axis] + (cells - 1) * Spacing[axis];
}
