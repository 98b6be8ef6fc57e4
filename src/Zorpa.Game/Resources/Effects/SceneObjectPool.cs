namespace Zorpa;

/// <summary>Things that are used again and again instead of being made anew. Empty, it makes as many as at first.</summary>
public class SceneObjectPool<T> where T : class
{
    private readonly int _count;
    private readonly Func<T> _createFunc;
    private readonly WaitingObjects<T> _objects;

    public SceneObjectPool(int count, Func<T> createFunc)
    {
        (_count, _createFunc, _objects) = (count, createFunc, new WaitingObjects<T>(count));
        Allocate();
    }

    public void Allocate()
    {
        for (var i = 0; i < _count; i++) _objects.Add(_createFunc());
    }

    public T Pop()
    {
        if (_objects.Count == 0) Allocate();
        return _objects.Take();
    }

    public void Push(T obj) => _objects.Add(obj);

    public int RemainCount() => _objects.Count;
}
