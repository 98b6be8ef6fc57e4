namespace Zorpa;

// Each product of a ladder has a page, and the player can look at all of them.
public sealed partial class HomeSalesPopup
{
    [Authored] private FocusItemHorizontalScroll _pager = null!;
    [Authored] private SceneObject _pages = null!;
    [Authored] private PageDots _pageRoot = null!;

    /// <summary>The place of the product that is seen.</summary>
    private int _step;

    private void InitLadder()
    {
        SetHolder(_pages);
        _pager.OnFocused = OnFocused;
    }

    /// <summary>Opens at the product whose turn it is, or at the last one when the player has them all.</summary>
    private void ShowLadder()
    {
        var products = Data.SalesPopupEventItem;
        var next = EventManager.CurrentBuyEnableSeqOfSalesPopupEvent(Data);
        _step = products.TakeWhile(product => product.Seq != next).Count();
        _step = Math.Clamp(_step, 0, Math.Max(0, products.Count - 1));
        _accumulation.IsActive = true;
        CollectAll();
        for (var i = 0; i < products.Count; i++) GetContentItem<HomeSalesItem>()?.UpdateItem(Data, i);
        _pager.MaxCount = products.Count;
        _pager.SetFocusImmediately(_step);
    }

    private void OnFocused(int step)
    {
        _step = step;
        ShowProduct();
    }
}
