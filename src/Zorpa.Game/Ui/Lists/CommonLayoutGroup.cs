namespace Zorpa;

/// <summary>
/// A list that makes its rows from data. Where they lie and how high they are is up to the layout of the object that they lie
/// in; this here decides which rows have a view, and gives the views of others to them.
/// </summary>
public abstract class CommonLayoutGroup : Component
{
    /// <summary>How a row looks.</summary>
    [Authored] private ObjectTemplate _row = null!;

    private readonly List<LayoutElementStatus> _statuses = [];

    /// <summary>The views of neighbouring rows, in their order. They come first in the tree, too.</summary>
    private readonly List<LayoutElementBase> _shown = [];

    private readonly Stack<LayoutElementBase> _pool = [];
    private IReadOnlyList<object> _data = [];

    public bool HasData => _data.Count > 0;

    /// <summary>-1 for none.</summary>
    public int SelectedRow { get; private set; } = -1;

    protected abstract SceneObject Contents { get; }

    protected IReadOnlyList<LayoutElementStatus> Statuses => _statuses;
    protected IReadOnlyList<LayoutElementBase> Shown => _shown;

    /// <summary>Null while no view shows that row.</summary>
    public LayoutElementBase? GetElement(int row) => _shown.Find(view => view.Index == row);

    /// <summary>-1 when there is no such row.</summary>
    public int FindRow<T>(Predicate<T> which)
    {
        for (var row = 0; row < _data.Count; row++)
            if (_data[row] is T data && which(data)) return row;
        return -1;
    }

    /// <summary>Selects a row instead of the one before.</summary>
    public void ToggleGroup(LayoutElementBase element) => Select(element.Index);

    /// <param name="row">One out of sight shows it when it comes back; -1 for none.</param>
    public void Select(int row)
    {
        var former = GetElement(SelectedRow);
        SelectedRow = row;
        former?.UpdateSelection();
        if (GetElement(row) is { } selected && selected != former) selected.UpdateSelection();
    }

    /// <summary>A row calls it after it has grown or shrunk.</summary>
    public abstract void UpdateLayout();

    /// <summary>Forgets all rows.</summary>
    public virtual void ResetLayoutGroup()
    {
        CollectAllItems();
        _statuses.Clear();
        _data = [];
    }

    /// <summary>Takes other rows. Those that have taken the place of former ones are thought to be as high as these.</summary>
    private protected bool Bind(IReadOnlyList<object> rows)
    {
        if (!_row.Prototype.Get<LayoutElementBase>().Exists())
        {
            Debug.LogError($"{Object.Name}, TemplateScrollListItem has not \"LayoutElementBase\"");
            return false;
        }
        CollectAllItems();
        _data = rows;
        var heights = _statuses.ConvertAll(status => status.Height);
        _statuses.Clear();
        for (var row = 0; row < rows.Count; row++)
            _statuses.Add(new LayoutElementStatus { Height = row < heights.Count ? heights[row] : RowHeight });
        return true;
    }

    /// <summary>Gives these rows a view, and takes it from all others. False when they had one already.</summary>
    private protected bool Show(int first, int last)
    {
        var isChanged = false;
        for (var i = _shown.Count - 1; i >= 0; i--)
        {
            if (_shown[i].Index >= first && _shown[i].Index <= last) continue;
            Collect(i);
            isChanged = true;
        }
        for (var row = first; row <= last; row++)
        {
            var place = row - first;
            if (place < _shown.Count && _shown[place].Index == row) continue;
            var view = TakeView();
            view.Object.SiblingIndex = place;
            _shown.Insert(place, view);
            view.UpdateData(row, _data[row], _statuses[row], this);
            OnShown(row);
            isChanged = true;
        }
        return isChanged;
    }

    private protected virtual void OnShown(int row) { }

    /// <summary>How high the template is.</summary>
    private protected float RowHeight => _row.Prototype.Area!.SizeDelta.Y;

    private LayoutElementBase TakeView()
    {
        if (_pool.TryPop(out var view))
        {
            view.Object.IsActive = true;
            return view;
        }
        var made = _row.Instantiate(Contents);
        LocalizeHelper.Localize(made);
        return made.Need<LayoutElementBase>();
    }

    private void CollectAllItems()
    {
        SelectedRow = -1;
        for (var i = _shown.Count - 1; i >= 0; i--) Collect(i);
    }

    private void Collect(int place)
    {
        var view = _shown[place];
        _shown.RemoveAt(place);
        _pool.Push(view);
        view.Collect();
        view.Object.IsActive = false;
        view.Object.SiblingIndex = int.MaxValue;
    }
}
