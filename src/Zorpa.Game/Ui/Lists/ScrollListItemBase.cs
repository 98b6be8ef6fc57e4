namespace Zorpa;

/// <summary>The view of a row, a header or a footer. While the player scrolls, it shows one after another.</summary>
public abstract class ScrollListItemBase : Component
{
    /// <summary>A touch there is one on the row.</summary>
    [Authored] private Button? _touch;

    public int SectionId { get; private set; }

    /// <summary>Its place in the section; 0 for headers and footers.</summary>
    public int ItemId { get; private set; }

    protected CommonScrollComponent List { get; private set; } = null!;

    internal void Bind(PositionInfo at, object data, CommonScrollComponent list)
    {
        (SectionId, ItemId, List) = (at.Section, at.Row, list);
        Take(data);
        UpdateItem();
    }

    /// <summary>Shows what it has taken, which may have changed.</summary>
    public abstract void UpdateItem();

    protected virtual void OnClick() { }

    /// <summary>What it showed went out of sight.</summary>
    protected internal virtual void OnCollected() { }

    protected override void OnCreated() => _touch?.Clicked += OnClick;

    private protected abstract void Take(object data);
}
