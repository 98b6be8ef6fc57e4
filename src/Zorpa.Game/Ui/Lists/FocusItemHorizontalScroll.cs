namespace Zorpa;

/// <summary>
/// Lets what lies side by side in its scroll view come to rest with one item in focus, however wide each is. The contents have
/// their pivot at the left edge, and the item in focus begins where they do.
/// </summary>
public sealed class FocusItemHorizontalScroll : Component
{
    /// <summary>Seconds for which a finger may rest before it lifts, and still have flicked.</summary>
    private const float NEXT_PAGE_TIME_OFFSET = 0.2f;

    /// <summary>How far a flick goes in one step, at least.</summary>
    private const float PAGE_MIN_OFFSET = 10;

    /// <summary>Reference pixels a second.</summary>
    [Authored] private float _velocity;

    private ScrollView _scroll = null!;
    private PageGlide _glide = null!;
    private int _currentFocusIndex;
    private double _lastDragTime;
    private float _lastDragDelta;
    private bool _isActive = true;

    public Action? OnDragStart { get; set; }

    public Action? OnDragEnd { get; set; }

    /// <summary>Told when an item has come to rest.</summary>
    public Action<int>? OnFocused { get; set; }

    /// <summary>How many items there are.</summary>
    public int MaxCount { get; set; }

    private IEnumerable<Area> Items =>
        from item in _scroll.Content.Object.Children where item.IsActive select item.Area!;

    public void ActiveScroll() => SetActive(true);

    /// <summary>Fingers move the items freely, and none is focused.</summary>
    public void DeActiveScroll() => SetActive(false);

    /// <summary>Glides to an item.</summary>
    public void SetFocus(int index)
    {
        _glide.Target = GetPosXOfFocusItem(index);
        _glide.Start(MathF.Abs(_glide.Target - _glide.Place) / _velocity, () =>
        {
            _currentFocusIndex = index;
            OnFocused?.Invoke(index);
        });
    }

    /// <summary>A glide on its way goes on to its own end.</summary>
    public void SetFocusImmediately(int index)
    {
        _currentFocusIndex = index;
        _glide.Place = GetPosXOfFocusItem(index);
    }

    protected override void OnCreated()
    {
        _scroll = Object.Need<ScrollView>();
        _glide = new PageGlide(_scroll);
        _scroll.DragBegan += OnBeginDrag;
        _scroll.Dragged += way => (_lastDragTime, _lastDragDelta) = (Host.Clock.RealTime, way.X);
        _scroll.DragEnded += OnEndDrag;
    }

    private void SetActive(bool isActive) => (_isActive, _scroll.RollsOn) = (isActive, !isActive);

    private void OnBeginDrag()
    {
        if (_isActive) OnDragStart?.Invoke();
    }

    private void OnEndDrag()
    {
        if (!_isActive) return;
        var next = _currentFocusIndex - MathF.Sign(_lastDragDelta);
        SetFocus(IsFlicked() ? Math.Clamp(next, 0, Math.Max(0, MaxCount - 1)) : GetFocusItemIndex());
        OnDragEnd?.Invoke();
    }

    private bool IsFlicked() =>
        Host.Clock.RealTime - _lastDragTime <= NEXT_PAGE_TIME_OFFSET && MathF.Abs(_lastDragDelta) >= PAGE_MIN_OFFSET;

    private float GetPosXOfFocusItem(int index)
    {
        _scroll.Content.Rebuild();
        return -Items.Take(index).Sum(item => item.Size.X);
    }

    /// <summary>The item nearest to the middle.</summary>
    private int GetFocusItemIndex()
    {
        var middle = Transform.Position.X;
        return Items.Index().DefaultIfEmpty().MinBy(item => MathF.Abs((item.Item?.Transform.Position.X ?? 0) - middle)).Index;
    }
}
