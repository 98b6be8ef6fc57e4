namespace Zorpa;

/// <summary>
/// Shows pages of the game's own, templates of the bundle "pages", and remembers the way back. Whatever lies elsewhere opens
/// outside the game.
/// </summary>
public sealed class WebView : Component
{
    private readonly Stack<Visit> _earlier = new();

    [Authored] private ScrollView _list = null!;
    private WebPage? _page;
    private string _address = "";

    /// <summary>There is nothing to see in here, so whoever frames it may close it.</summary>
    public event Action? CloseRequested;

    public event Action? PageFinished;

    public string Title => _page?.Title ?? "";

    public bool CanGoBack => _earlier.Count > 0;

    /// <param name="address">The name of a page, or an address outside the game.</param>
    public void Load(string address)
    {
        if (address.Contains(':'))
        {
            Host.Web.Show(address);
            if (!_page.Exists()) CloseRequested?.Invoke();
            return;
        }
        if (_page.Exists()) _earlier.Push(new Visit(_address, _list.Position.Y));
        Show(new Visit(address, Height: 1));
    }

    /// <summary>To where the player left the page before this one.</summary>
    public void GoBack()
    {
        if (_earlier.TryPop(out var last)) Show(last);
    }

    private void Show(Visit visit)
    {
        _page?.Object.Destroy();
        _page = QuentaResources.Page(visit.Address) ?? QuentaResources.Page("missing");
        _page?.Object.SetParent(_list.Content.Object, keepWorld: false);
        _address = visit.Address;
        _list.Position = new(0, visit.Height);
        PageFinished?.Invoke();
    }

    /// <param name="Height">Which part of it was seen: 1 is its upper end.</param>
    private readonly record struct Visit(string Address, float Height);
}
