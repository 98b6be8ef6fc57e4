namespace Zorpa.Engine;

/// <summary>An element of a layout with what it asks for along one axis.</summary>
internal readonly record struct Slot(Area Area, Demand Demand);

/// <summary>The elements of a layout. It is filled anew every step and knows whether anything differs from the last.</summary>
internal sealed class SlotList
{
    private readonly List<Slot> _slots = [];
    private int _filled;
    private bool _isChanged;
    private float _room;

    public int Count => _slots.Count;
    public Slot this[int index] => _slots[index];

    public void Begin() => _filled = 0;

    public void Add(Slot slot)
    {
        if (_filled == _slots.Count) _slots.Add(default);
        if (_slots[_filled] != slot)
        {
            _slots[_filled] = slot;
            _isChanged = true;
        }
        _filled++;
    }

    public void End()
    {
        if (_filled == _slots.Count) return;
        _slots.RemoveRange(_filled, _slots.Count - _filled);
        _isChanged = true;
    }

    /// <summary>Whether the elements must be arranged again in this much room. The answer is given once.</summary>
    public bool TakeChange(float room)
    {
        var isChanged = _isChanged || room != _room;
        (_isChanged, _room) = (false, room);
        return isChanged;
    }

    /// <summary>Counts as changed, whatever comes.</summary>
    public void Forget() => _isChanged = true;
}
