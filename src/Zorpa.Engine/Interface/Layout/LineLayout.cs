/*
 * Lines elements up along _direction and aligns each one separately on the other axis. Demands add
 * up along the line, while across it the largest counts. Arranging turns them into cells, and an
 * element whose length is not controlled keeps its own length within its cell.
 */
namespace Zorpa.Engine;

/// <summary>Puts elements one after the other.</summary>
public abstract class LineLayout : LayoutGroup
{
    private readonly int _direction;

    private protected LineLayout(int direction) => _direction = direction;

    /// <summary>Room between two neighbours.</summary>
    [Authored] public float Spacing { get; set => Change(ref field, value); }

    /// <summary>Elements get the width they ask for; else they keep their own.</summary>
    [Authored] public bool ControlsWidth { get; set => Change(ref field, value); }

    [Authored] public bool ControlsHeight { get; set => Change(ref field, value); }

    /// <summary>All elements share the width that is left over, not only the flexible ones.</summary>
    [Authored] public bool ExpandsWidth { get; set => Change(ref field, value); }

    [Authored] public bool ExpandsHeight { get; set => Change(ref field, value); }

    private protected override Demand Ask(Area area, LayoutItem? item, int axis)
    {
        var expands = axis == 0 ? ExpandsWidth : ExpandsHeight;
        // Without control the present length is both minimum and preferred, so expanding widens
        // only the cell around the element.
        return Controls(axis)
            ? Demand.Of(area, item, axis, expands)
            : Demand.Fixed(area.Size[axis]) with { Flexible = expands ? 1 : 0 };
    }

    private protected override Demand Sum(SlotList slots, int axis)
    {
        var sum = default(Demand);
        for (var i = 0; i < slots.Count; i++)
            sum = axis == _direction ? sum.And(slots[i].Demand) : sum.Or(slots[i].Demand);
        // Gaps count as fixed length, so they neither shrink nor grow.
        return axis == _direction ? sum.And(Demand.Fixed(Spacing * Math.Max(0, slots.Count - 1))) : sum;
    }

    private protected override void Arrange(SlotList slots, int axis, float room)
    {
        if (axis == _direction) ArrangeAlong(slots, axis, room);
        else ArrangeAcross(slots, axis, room);
    }

    /// <summary>Too little room is taken from those that can shrink, spare room goes to the flexible ones.</summary>
    private void ArrangeAlong(SlotList slots, int axis, float room)
    {
        var sum = Sum(slots, axis);
        var canShrink = sum.Preferred - sum.Minimum;
        // The same fraction for all: two elements with minimum 50 and preferred 100 and a gap of
        // 10 prefer 210. In a room of 160 that gives (210 - 160) / 100 = 0.5, so cells of 75.
        var shrink = canShrink > 0 ? Math.Clamp((sum.Preferred - room) / canShrink, 0, 1) : 0;
        // Spare room per unit of Flexible: with 100 left over and shares of 1 and 3, each unit is
        // 25, so the cells gain 25 and 75.
        var grow = sum.Flexible > 0 ? Math.Max(0, room - sum.Preferred) / sum.Flexible : 0;
        var taken = sum.Preferred - canShrink * shrink + sum.Flexible * grow;

        // Alignment matters only if nothing is flexible or the minimums don't fit; in the latter
        // case this can be negative and the line starts before the inner edge.
        var distance = (room - taken) * Lead(axis);
        for (var i = 0; i < slots.Count; i++)
        {
            var (area, demand) = slots[i];
            var cell = demand.Preferred - (demand.Preferred - demand.Minimum) * shrink + demand.Flexible * grow;
            Put(area, axis, distance, cell, Controls(axis) ? cell : area.Size[axis]);
            distance += cell + Spacing;
        }
    }

    private void ArrangeAcross(SlotList slots, int axis, float room)
    {
        for (var i = 0; i < slots.Count; i++)
        {
            var (area, demand) = slots[i];
            // A flexible element fills the room and others stop at their preferred length, but the
            // minimum wins below, even if it sticks out.
            var wanted = demand.Flexible > 0 ? room : Math.Min(demand.Preferred, room);
            Put(area, axis, 0, room, Controls(axis) ? Math.Max(demand.Minimum, wanted) : area.Size[axis]);
        }
    }

    private bool Controls(int axis) => axis == 0 ? ControlsWidth : ControlsHeight;
}
