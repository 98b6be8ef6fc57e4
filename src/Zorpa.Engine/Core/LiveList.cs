/*
 * Keeps items in the order of adding, beside a dictionary of their places, so removal needs no
 * search. Removing leaves a hole, and holes close only when a walk begins while no other is under
 * way. A walk must be disposed, as foreach does, or the count stays up and holes pile up.
 */
namespace Zorpa.Engine;

/// <summary>
/// A list that may change while it is walked: what is added meanwhile waits for the next walk,
/// what is removed is not visited any more. Order is the order of adding.
/// </summary>
public sealed class LiveList<T> where T : class
{
    private readonly List<T?> _items = [];
    private readonly Dictionary<T, int> _places = new(ReferenceEqualityComparer.Instance);
    private int _walks;
    private int _holes;

    public int Count => _places.Count;

    public void Add(T item)
    {
        // An item already present keeps its first place.
        if (!_places.TryAdd(item, _items.Count)) return;
        _items.Add(item);
    }

    public void Remove(T item)
    {
        if (!_places.Remove(item, out var place)) return;
        // A null instead of a shift, so places and running walks stay valid.
        _items[place] = null;
        _holes++;
    }

    public bool Contains(T item) => _places.ContainsKey(item);

    public Walk GetEnumerator() => new(this);

    private void CloseHoles()
    {
        if (_holes == 0) return;
        _holes = 0;
        var next = 0;
        for (var i = 0; i < _items.Count; i++)
        {
            if (_items[i] is not { } item) continue;
            // From A, null, C the item C moves from place 2 to 1, and the leftover tail is cut.
            _places[item] = next;
            _items[next++] = item;
        }
        _items.RemoveRange(next, _items.Count - next);
    }

    public struct Walk : IDisposable
    {
        private readonly LiveList<T> _list;
        private readonly int _end;
        private int _next;

        internal Walk(LiveList<T> list)
        {
            if (list._walks == 0) list.CloseHoles();
            list._walks++;
            _list = list;
            // Later additions lie past this end, even an item removed and added again during the
            // walk.
            _end = list._items.Count;
        }

        public T Current { get; private set; } = null!;

        public bool MoveNext()
        {
            while (_next < _end)
            {
                if (_list._items[_next++] is not { } item) continue;
                Current = item;
                return true;
            }
            return false;
        }

        public readonly void Dispose() => _list._walks--;
    }
}
