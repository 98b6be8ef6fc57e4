using System.Numerics;

namespace Zorpa.Engine;

/// <summary>
/// Arranges the elements right below it. It does so when something that counts has changed; in between they may be
/// moved by others, so a row can hop or slide in.
/// </summary>
public abstract class LayoutGroup : LayoutPart
{
    private readonly SlotList[] _slots = [new(), new()];

    private protected LayoutGroup() { }

    /// <summary>Room that stays free along its own edges.</summary>
    [Authored] public Border Padding { get; set => Change(ref field, value); }

    /// <summary>Where elements lie in more room than they need: (0, 1) is the upper left, (0.5, 0.5) the middle.</summary>
    [Authored] public Vector2 Alignment { get; set => Change(ref field, value); } = new(0, 1);

    /// <summary>What the whole group asks for, by axis.</summary>
    internal Demand[] Demands { get; } = new Demand[2];

    internal sealed override void Measure(int axis)
    {
        var slots = _slots[axis];
        slots.Begin();
        var children = Object.Children;
        for (var i = 0; i < children.Count; i++)
        {
            var child = children[i];
            if (!child.Exists() || !child.IsActive || child.Area is not { } area) continue;
            var item = child.Get<LayoutItem>();
            if (item is not { IsIgnored: true }) slots.Add(new Slot(area, Ask(area, item, axis)));
        }
        slots.End();

        var padding = Padding.Along(axis);
        var inner = Sum(slots, axis);
        Demands[axis] = inner with { Minimum = inner.Minimum + padding, Preferred = inner.Preferred + padding };
    }

    internal sealed override void Place(int axis)
    {
        if (Object.Area is not { } area) return;
        var room = area.Size[axis] - Padding.Along(axis);
        if (_slots[axis].TakeChange(room)) Arrange(_slots[axis], axis, room);
    }

    internal sealed override void Forget()
    {
        Forget(0);
        Forget(1);
    }

    private protected void Forget(int axis) => _slots[axis].Forget();

    /// <summary>What one element asks for.</summary>
    private protected abstract Demand Ask(Area area, LayoutItem? item, int axis);

    /// <summary>What all of them need together.</summary>
    private protected abstract Demand Sum(SlotList slots, int axis);

    private protected abstract void Arrange(SlotList slots, int axis, float room);

    /// <summary>Puts an element into a cell, at a distance from the inner edge.</summary>
    private protected void Put(Area area, int axis, float distance, float cell, float length)
    {
        var before = axis == 0 ? Padding.Left : Padding.Top;
        area.Place(axis, before + distance + (cell - length) * Lead(axis), length);
    }

    /// <summary>The share of spare room that goes before an element.</summary>
    private protected float Lead(int axis) => axis == 0 ? Alignment.X : 1 - Alignment.Y;

    private protected void Change<T>(ref T setting, T value)
    {
        setting = value;
        Forget();
    }
}
