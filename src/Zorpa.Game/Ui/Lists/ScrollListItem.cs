namespace Zorpa;

/// <summary>A row, a header or a footer with data of one kind.</summary>
public abstract class ScrollListItem<T> : ScrollListItemBase where T : class
{
    public T Data { get; private set; } = null!;

    private protected sealed override void Take(object data) => Data = (T)data;
}
