namespace Zorpa.Engine;

/// <summary>Lists for work that is over within a call but can begin again inside of it.</summary>
internal sealed class SpareLists<T>
{
    private readonly Stack<List<T>> _spare = [];

    public List<T> Take() => _spare.TryPop(out var list) ? list : [];

    public void Return(List<T> list)
    {
        list.Clear();
        _spare.Push(list);
    }
}
