namespace Zorpa;

/// <summary>Objects between two uses; the one that waits longest is next. Whoever returns one twice changes nothing.</summary>
internal sealed class WaitingObjects<T>(int capacity = 0) where T : class
{
    private readonly Queue<T> _line = new(capacity);
    private readonly HashSet<T> _members = new(capacity, ReferenceEqualityComparer.Instance);

    public int Count => _line.Count;

    public void Add(T waiting)
    {
        if (_members.Add(waiting)) _line.Enqueue(waiting);
    }

    public T Take()
    {
        var next = _line.Dequeue();
        _members.Remove(next);
        return next;
    }
}
