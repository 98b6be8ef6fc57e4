/*
 * Gives a WebView its frame, title and back button. Each SetUrl makes a new view and loads the
 * address into it; from then on the view's events drive the popup, as Follow renews title and back
 * button after each page. The view belongs to the popup, which destroys it on closing or before
 * making another.
 */
namespace Zorpa;

/// <summary>Frames a page, with its title and the way back to the page before it.</summary>
[Bundleable("Home_P_WebView")]
public sealed partial class HomeWebViewPopup : BaseUI
{
    [Authored] private Text _titleTxt = null!;
    [Authored] private SceneObject _webViewRect = null!;
    [Authored] private SceneObject _backButton = null!;
    private WebView? _webView;

    public static void Open(string url, string title) => UIManager.ShowUI<HomeWebViewPopup>()?.SetPage(url, title);

    public void SetUrl(string url)
    {
        InitWebView();
        _webView?.Load(url);
        // Loading a page of the game calls Follow before Load returns, so this replaces the page's
        // own title. SetPage may then replace it once more; pages opened later show their own.
        SetTitle("#ui_webview_msg_title");
    }

    public void SetTitle(string title) => _titleTxt.Value = Localizator.ToLocalString(title);

    /// <summary>A new one, without any history.</summary>
    public void InitWebView()
    {
        DropWebView();
        _webView = QuentaResources.WebView();
        InvalidateBackButton();
        // The back button is already hidden by now, so a missing view leaves nothing to touch.
        if (!_webView.Exists()) return;
        _webView.Object.SetParent(_webViewRect, keepWorld: false);
        // Both events are connected before Load, which can raise either of them at once.
        _webView.CloseRequested += () => UIManager.Close(this);
        _webView.PageFinished += Follow;
    }

    public void InvalidateBackButton() => _backButton.IsActive = _webView is { CanGoBack: true };

    public void OnClickBack()
    {
        SoundManager.PlayButtonGlobalDefault();
        _webView?.GoBack();
    }

    protected override void OnInit() => _backButton.Need<Button>().Clicked += OnClickBack;

    protected override void OnClose() => DropWebView();

    private void SetPage(string url, string title)
    {
        SetUrl(url);
        if (title != "") SetTitle(title);
    }

    /// <summary>Another page has another title.</summary>
    private void Follow()
    {
        InvalidateBackButton();
        SetTitle(_webView!.Title);
    }

    private void DropWebView()
    {
        _webView?.Object.Destroy();
        _webView = null;
    }
}
