using System.Numerics;

namespace Zorpa;

/// <summary>
/// A list of any length whose rows are all of one size, in sections that can have a header and a footer. It lies on the object of its
/// scroll view, and its contents have no layout: it knows where each row goes. Only those near the part that is seen have a view.
/// </summary>
public abstract partial class CommonScrollComponent : Component
{
    private readonly List<List<object>> _sections = [];
    private IReadOnlyList<object> _headers = [], _footers = [];

    private ScrollView _scroll = null!;

    /// <summary>Told how far the list is scrolled after it has moved.</summary>
    public Action<float>? OnScrollChange { get; set; }

    /// <summary>The end of the list is about to be seen: more can be loaded.</summary>
    public Action? OnScrollEnd { get; set; }

    /// <summary>The last row is near.</summary>
    public Action? OnLastItemShow { get; set; }

    /// <summary>Told of each row that scrolling brings near.</summary>
    public Action<PositionInfo>? OnItemChanged { get; set; }

    /// <summary>The first row that is seen whole.</summary>
    public PositionInfo FirstSeen => _plan[_plan.FirstFrom(Scrolled)].At;

    protected int SectionCount => _sections.Count;

    protected virtual bool IsHorizontal => false;

    private SceneObject Contents => _scroll.Content.Object;

    private float Scrolled => IsHorizontal ? -_scroll.Content.AnchoredPosition.X : _scroll.Content.AnchoredPosition.Y;

    /// <summary>Shows other rows, and stays where it is.</summary>
    public void InitScrollView(IReadOnlyList<object> rows) => InitScrollView([rows]);

    /// <param name="headers">One for each section; sections beyond the last one have none.</param>
    /// <param name="footers">One for each section, too.</param>
    public void InitScrollView(
        IReadOnlyList<IReadOnlyList<object>> sections, IReadOnlyList<object>? headers = null, IReadOnlyList<object>? footers = null)
    {
        _sections.Clear();
        foreach (var rows in sections) _sections.Add([.. rows]);
        (_headers, _footers) = (headers ?? [], footers ?? []);
        SetScrollRegion();
        UpdateItemPanel(isInit: true);
    }

    /// <summary>Shows other rows.</summary>
    /// <param name="anchor">A row that is seen where it was, whatever has come before it.</param>
    public void UpdateScrollView(IReadOnlyList<object> rows, object anchor)
    {
        var way = -DistanceTo(anchor);
        _sections[0] = [.. rows];
        SetScrollRegion();
        way += DistanceTo(anchor);
        _scroll.Shift(IsHorizontal ? new Vector2(-way, 0) : new Vector2(0, way));
        UpdateItemPanel(isInit: true);
    }

    /// <summary>Takes a row out of the list. The others move up at once.</summary>
    public void RemoveItem(object data)
    {
        if (!_sections.Any(rows => rows.Remove(data))) return;
        SetScrollRegion();
        UpdateItemPanel(isInit: true);
    }

    /// <summary>
    /// Brings a row to the beginning of the part that is seen, or to its middle, as far as the ends of the list let it. When its
    /// section is folded, the place below the header counts.
    /// </summary>
    public void ScrollToItem(int section, int row, bool isTop, bool isImmediately = false)
    {
        if ((_plan.Find(new(section, row)) ?? _plan.FindFold(section)) is not { } place) return;
        var target = isTop ? place.Edge : place.Edge - (ViewLength - LengthOf(RowSize)) / 2;
        var way = _plan.Length - ViewLength;
        var share = way > 0 ? Math.Clamp(target / way, 0, 1) : 0;
        var position = IsHorizontal ? new Vector2(share, 0) : new Vector2(0, 1 - share);
        if (isImmediately)
        {
            _scroll.Position = position;
            UpdateItemPanel(isInit: true);
        }
        else _scroll.GlideTo(position);
    }

    protected int RowsOf(int section) => _sections[section].Count;

    protected bool HasHeader(int section) => _headerViews is not null && section < _headers.Count;

    protected bool HasFooter(int section) => _footerViews is not null && section < _footers.Count;

    protected T HeaderOf<T>(int section) => (T)_headers[section];

    protected override void OnCreated()
    {
        _scroll = Object.Need<ScrollView>();
        InitViews();
        _scroll.Scrolled += OnChangeScroll;
    }

    private void OnChangeScroll()
    {
        OnScrollChange?.Invoke(Scrolled);
        UpdateItemPanel(isInit: false);
        if (_plan.Count > 0 && _plan.Length - LengthOf(RowSize) < Scrolled + ViewLength) OnScrollEnd?.Invoke();
    }

    private float DistanceTo(object row) => _plan.Find(new(0, _sections[0].IndexOf(row)))?.Edge ?? 0;

    private float LengthOf(Vector2 size) => IsHorizontal ? size.X : size.Y;
}
