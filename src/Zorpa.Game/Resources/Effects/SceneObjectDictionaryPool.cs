namespace Zorpa;

/// <summary>A pool for each key. One that runs dry grows by a single object at a time.</summary>
public class SceneObjectDictionaryPool<T1, T2>(int count, Func<T1, T2> createFunc)
    where T1 : notnull
    where T2 : class
{
    private readonly Dictionary<T1, WaitingObjects<T2>> _objectsDictionary = new(count);

    public void Allocate(T1 key) => Allocate(key, count);

    public void Allocate(T1 key, int inCount)
    {
        var objects = ObjectsOf(key);
        for (var i = 0; i < inCount; i++) objects.Add(createFunc(key));
    }

    public int RemainCount(T1 key) => ObjectsOf(key).Count;

    public T2 Pop(T1 key)
    {
        var objects = ObjectsOf(key);
        if (objects.Count == 0) objects.Add(createFunc(key));
        return objects.Take();
    }

    /// <summary>What comes back under a key that nobody ever asked for is dropped.</summary>
    public void Push(T1 key, T2 obj)
    {
        if (_objectsDictionary.TryGetValue(key, out var objects)) objects.Add(obj);
    }

    private WaitingObjects<T2> ObjectsOf(T1 key)
    {
        if (!_objectsDictionary.TryGetValue(key, out var objects)) _objectsDictionary.Add(key, objects = new WaitingObjects<T2>());
        return objects;
    }
}
