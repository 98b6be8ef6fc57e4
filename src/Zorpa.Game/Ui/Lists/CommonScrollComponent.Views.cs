using System.Numerics;

namespace Zorpa;

// Which rows have a view, and where it lies.
public abstract partial class CommonScrollComponent
{
    private readonly ScrollPlan _plan = new();

    /// <summary>How a row looks. Its size is that of all.</summary>
    [Authored] private ObjectTemplate _row = null!;

    [Authored] private ObjectTemplate? _header;
    [Authored] private ObjectTemplate? _footer;

    private ScrollViews _rowViews = null!;
    private ScrollViews? _headerViews, _footerViews;

    /// <summary>As large as it was when the rows were placed.</summary>
    private Vector2 _window;

    protected Vector2 RowSize => _rowViews.Size;
    protected Vector2 HeaderSize => _headerViews?.Size ?? default;
    protected Vector2 FooterSize => _footerViews?.Size ?? default;

    /// <summary>The part that is seen.</summary>
    protected Vector2 Window => Contents.Parent!.Area!.Size;

    protected float ViewLength => LengthOf(Window);

    /// <summary>So much before and behind the part that is seen has views as well, in lengths of that part.</summary>
    protected virtual float Margin => 0.5f;

    /// <summary>From where views are measured, on the contents as on themselves.</summary>
    protected virtual Vector2 Anchor => new(0.5f, 1);

    /// <summary>Forgets what is shown until there are other rows.</summary>
    public void ClearViews()
    {
        foreach (var views in (ScrollViews?[])[_rowViews, _headerViews, _footerViews]) views?.Collect(_ => true);
    }

    /// <summary>Lets everything that is seen show its data again, which has changed.</summary>
    public void UpdateAllItems()
    {
        foreach (var views in (ScrollViews?[])[_rowViews, _headerViews, _footerViews]) views?.Update();
    }

    /// <summary>The view of a section's header, while there is one.</summary>
    protected ScrollListItemBase? FindHeader(int section) => _headerViews?.Find(new(section, 0));

    /// <summary>Tells the plan where everything lies.</summary>
    private protected abstract void Arrange(ScrollPlan plan);

    /// <summary>Something between the rows has grown or shrunk. What stays in sight goes to its new place.</summary>
    protected void Rearrange()
    {
        MakePlan();
        _rowViews.Move(at => _plan.Find(at)?.Position);
        _headerViews?.Move(at => _plan.HeaderOf(at.Section));
        _footerViews?.Move(at => _plan.FooterOf(at.Section));
        UpdateItemPanel(isInit: false);
    }

    protected override void OnLateUpdate()
    {
        if (_plan.Count > 0 && Window != _window) Rearrange();
    }

    private void InitViews()
    {
        _rowViews = new ScrollViews(this, _row, Contents, Anchor);
        if (_header is not null) _headerViews = new ScrollViews(this, _header, Contents, Anchor) { AreBehind = true };
        if (_footer is not null) _footerViews = new ScrollViews(this, _footer, Contents, Anchor);
    }

    /// <summary>Begins anew, so that every row is shown with its own data.</summary>
    private void SetScrollRegion()
    {
        ClearViews();
        MakePlan();
    }

    private void MakePlan()
    {
        _window = Window;
        _plan.Clear();
        Arrange(_plan);
        var size = _scroll.Content.Size;
        _scroll.Content.Resize(IsHorizontal ? size with { X = _plan.Length } : size with { Y = _plan.Length });
    }

    /// <summary>Views that stay in sight are not touched.</summary>
    private void UpdateItemPanel(bool isInit)
    {
        if (_plan.Count == 0) return;
        var (first, last) = (_plan.FirstFrom(Scrolled - ViewLength * Margin), _plan.FirstFrom(Scrolled + ViewLength * (1 + Margin)));
        var (top, end) = (_plan[first].At, _plan[last].At);
        _rowViews.Collect(at => at.CompareTo(top) < 0 || at.CompareTo(end) > 0);
        _headerViews?.Collect(at => at.Section < top.Section || at.Section > end.Section);
        _footerViews?.Collect(at => at.Section < top.Section || at.Section > end.Section);

        for (var section = top.Section; section <= end.Section; section++)
        {
            if (RowsOf(section) == 0) continue;
            if (HasHeader(section)) _headerViews!.Show(new(section, 0), _plan.HeaderOf(section), _headers[section]);
            if (HasFooter(section)) _footerViews!.Show(new(section, 0), _plan.FooterOf(section), _footers[section]);
        }
        for (var i = first; i <= last; i++)
        {
            var (at, _, position) = _plan[i];
            if (at.Row != PositionInfo.Fold && _rowViews.Show(at, position, _sections[at.Section][at.Row]) && !isInit) OnItemChanged?.Invoke(at);
        }
        if (last == _plan.Count - 1) OnLastItemShow?.Invoke();
    }
}
