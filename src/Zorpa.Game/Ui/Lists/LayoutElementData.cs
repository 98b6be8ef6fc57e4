namespace Zorpa;

/// <summary>A row with data of one kind.</summary>
public abstract class LayoutElementData<T> : LayoutElementBase where T : class
{
    public T Data { get; private set; } = null!;

    private protected sealed override void Take(object data) => Data = (T)data;
}
