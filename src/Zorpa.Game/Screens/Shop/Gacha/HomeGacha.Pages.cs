/*
 * Builds one page for each gacha and keeps _step, the index of the current one, in line with the
 * scroll. It changes either through Turn, which moves the scroll itself, or through OnFocused,
 * which reports where the scroll came to rest and then renews the buttons. A drag shuts the town
 * gates and hides the effects; letting go brings back the effects, but the gates open only on
 * focus or when the screen closes.
 */
namespace Zorpa;

// The pages, and how fingers turn them.
public sealed partial class HomeGacha
{
    [Authored] private FocusItemHorizontalScroll _focusItemScroll = null!;
    [Authored] private SceneObject _scrollContents = null!;
    [Authored] private PageDots _pageRoot = null!;
    [Authored] private Button _prevBtn = null!;
    [Authored] private Button _nextBtn = null!;

    private ScrollView _scroll = null!;

    /// <summary>A finger has them, or has just let go. Nothing else can be touched until they rest.</summary>
    private IDisposable? _turning;

    /// <summary>The same page stays in sight until somebody has come.</summary>
    public void StopScroll()
    {
        _scroll.IsEnabled = false;
        _focusItemScroll.DeActiveScroll();
    }

    public void ResumeScroll()
    {
        // A single page has nowhere to scroll to.
        _scroll.IsEnabled = _data.Count > 1;
        _focusItemScroll.ActiveScroll();
    }

    private void InitPages()
    {
        SetHolder(_scrollContents);
        _scroll = _focusItemScroll.Object.Need<ScrollView>();
        (_focusItemScroll.OnFocused, _focusItemScroll.OnDragStart, _focusItemScroll.OnDragEnd) = (OnFocused, OnDragStart, OnDragEnd);
        _prevBtn.Clicked += () => Turn(-1);
        _nextBtn.Clicked += () => Turn(1);
    }

    /// <summary>Builds the pages anew, and stays on the same one or the last.</summary>
    private void RenewScroll()
    {
        // With _step 3 and 2 pages left, this gives 1. Without pages the upper bound would be -1,
        // and Clamp throws when it lies below the lower one, hence the inner Max.
        _step = Math.Clamp(_step, 0, Math.Max(0, _data.Count - 1));
        // The old pages go back before new ones are taken.
        CollectAll();
        _pages = [.. _data.Select(_ => GetContentItem<HomeGachaItem>()).OfType<HomeGachaItem>()];
        foreach (var (page, gacha) in _pages.Zip(_data)) page.UpdateItem(gacha);
        _focusItemScroll.MaxCount = _data.Count;
        _focusItemScroll.SetFocusImmediately(_step);
        ResumeScroll();
    }

    private void Turn(int way)
    {
        // With 3 pages, a turn forward from _step 2 would give 3, so nothing happens.
        if (!Home.EnableGlobalAction || _step + way < 0 || _step + way >= _data.Count) return;
        SoundManager.PlayButtonGlobalDefault();
        _step += way;
        _focusItemScroll.SetFocus(_step);
    }

    private void OnFocused(int page)
    {
        EndTurn();
        _step = page;
        Invalidate();
    }

    private void OnDragStart()
    {
        // A second drag may begin before the pages rest. It keeps the hold it finds, since
        // overwriting it would leave the first one without anybody to dispose it.
        _turning ??= TownGates.Current.Shut();
        SetActiveGachaEfx(false);
    }

    private void OnDragEnd() => SetActiveGachaEfx(true);

    private void EndTurn()
    {
        _turning?.Dispose();
        _turning = null;
    }

    private void Invalidate_Pages()
    {
        _pageRoot.Object.IsActive = _data.Count > 1;
        _pageRoot.Show(_data.Count, _step);
        _prevBtn.Object.IsActive = _step > 0;
        _nextBtn.Object.IsActive = _step + 1 < _data.Count;
    }
}
