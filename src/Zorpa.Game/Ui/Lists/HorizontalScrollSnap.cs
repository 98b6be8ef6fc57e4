namespace Zorpa;

/// <summary>A long row in which every item is a page: a finger turns it, one page at a time.</summary>
public sealed class HorizontalScrollSnap : CommonHorizontalScrollList
{
    private const float PagingTime = 0.25f;

    /// <summary>The share of a page that a finger has to pull it for the next one to come.</summary>
    [Authored] private float _snapThresholdRate;

    private ScrollView _scroll = null!;
    private PageGlide _glide = null!;
    private float _previousX;

    private int PageCount => SectionCount > 0 ? RowsOf(0) : 0;

    private float PageWidth => _scroll.Content.Size.X / PageCount;

    /// <param name="force">At once, without a glide.</param>
    public void MoveToPage(int index, bool force)
    {
        if (index < 0 || PageCount == 0) return;
        _glide.Target = -PageWidth * index;
        if (force)
        {
            _glide.Stop();
            _glide.Place = _glide.Target;
        }
        else if (!_glide.IsRunning) _glide.Start(PagingTime);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        _scroll = Object.Need<ScrollView>();
        _scroll.IsElastic = false;
        _glide = new PageGlide(_scroll);
        _scroll.DragBegan += () => _previousX = _glide.Place;
        _scroll.DragEnded += StartPaging;
    }

    private void StartPaging()
    {
        if (PageCount == 0) return;
        var passed = -_glide.Place / PageWidth;
        // The page that was left, seen from where the finger went.
        var (left, way) = _glide.Place < _previousX ? (MathF.Floor(passed), 1) : (MathF.Ceiling(passed), -1);
        var page = MathF.Abs(passed - left) > _snapThresholdRate ? left + way : left;
        _glide.Target = -PageWidth * Math.Clamp(page, 0, PageCount - 1);
        _glide.Start(PagingTime);
    }
}
