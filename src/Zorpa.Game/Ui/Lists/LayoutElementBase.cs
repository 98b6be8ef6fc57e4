namespace Zorpa;

/// <summary>The view of one row of a list. While the player scrolls, it shows one row after another.</summary>
public abstract class LayoutElementBase : Component
{
    /// <summary>Which row it shows; -1 while it waits for one.</summary>
    public int Index { get; private set; } = -1;

    /// <summary>Its list has one selected row at most.</summary>
    public bool Selected => Index >= 0 && Index == Group.SelectedRow;

    protected CommonLayoutGroup Group { get; private set; } = null!;
    protected LayoutElementStatus Status { get; private set; } = null!;

    /// <summary>Shows another row from now on.</summary>
    internal void UpdateData(int row, object data, LayoutElementStatus status, CommonLayoutGroup group)
    {
        (Index, Status, Group) = (row, status, group);
        Take(data);
        UpdateView();
    }

    internal void Collect()
    {
        Index = -1;
        OnCollected();
    }

    /// <summary>It was selected, or is no longer.</summary>
    protected internal virtual void UpdateSelection() { }

    protected abstract void UpdateView();

    /// <summary>A touch on a row that is a button itself.</summary>
    protected virtual void OnClick() { }

    /// <summary>Its row went out of sight.</summary>
    protected virtual void OnCollected() { }

    protected override void OnCreated() => Object.Get<Button>()?.Clicked += OnClick;

    private protected abstract void Take(object data);
}
