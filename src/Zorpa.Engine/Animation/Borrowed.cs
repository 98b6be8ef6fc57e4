namespace Zorpa.Engine;

/// <summary>
/// A value that clips change for a while and then give back. When somebody else sets it meanwhile,
/// that is what they will give back.
/// </summary>
internal struct Borrowed<T>
{
    private T _own;
    private T _changed;

    public bool IsOut { get; private set; }

    /// <summary>The value without the clip's change.</summary>
    public T Own(T present)
    {
        if (!IsOut || !EqualityComparer<T>.Default.Equals(present, _changed)) _own = present;
        return _own;
    }

    public T Change(T value)
    {
        IsOut = true;
        return _changed = value;
    }

    public T GiveBack(T present)
    {
        var own = Own(present);
        IsOut = false;
        return own;
    }
}
