/*
 * Presents one product with a free, a normal or a sales button, and reports when the player takes
 * it. SetData fills the texts and picks the button; ActiveSaleTag or ActiveEventTag may follow to
 * add a tag. Each button leads to OnClickOk, which closes the screen and runs the callback kept by
 * SetData. While the screen is up, the visitor of the continue screen is hidden.
 */
using PB.Enum;
using PB.Item;

namespace Zorpa;

/// <summary>An offer in the middle of a stage. Unlike the messages it is a screen.</summary>
[Bundleable("Sales Dialogue")]
public sealed partial class SalesDialogue : BaseUI
{
    [Authored] private Text? _description;
    [Authored] private Button? _freeButton;
    [Authored] private Button? _normalButton;
    [Authored] private Button? _salesButton;
    [Authored] private Image? _productIcon;
    [Authored] private Image? _salesProductIcon;
    [Authored] private Text? _productPrice;

    /// <summary>The usual price, struck out.</summary>
    [Authored] private Text? _salesProductPrice;

    [Authored] private Text? _productSalesPrice;
    [Authored] private SceneObject? _eventTag;
    [Authored] private SceneObject? _salesTag;
    [Authored] private Text? _productSalesPercentage;

    private Action? _okCallback;

    public void SetData(string key, PBIngameProductInfo? product, Action? okCallback)
    {
        _okCallback = okCallback;
        Fill(_description, Localizator.ToLocalString(key));
        // Without a product only the description and the callback change; buttons, prices and tags
        // stay as they were.
        if (product is null) return;

        var currency = product.SellType switch
        {
            PBSellType.SellCoin => ItemType.COIN,
            PBSellType.SellRuby => ItemType.RUBY,
            _ => (ItemType?)null,
        };
        // For other currencies both icons keep their sprite.
        if (currency is { } type && _productIcon.Exists() && _salesProductIcon.Exists())
            _productIcon.Sprite = _salesProductIcon.Sprite = QuentaResources.GoodsThumbnail(type, 1);

        // Free goes before sale, so one button at most is shown: price 0 with rate 33 is free,
        // price 30 with rate 33 is a sale, price 30 with rate 0 is normal.
        var (isFree, isSale) = (product.Price == 0, product.SaleRate > 0);
        Show(_freeButton?.Object, isFree);
        Show(_salesButton?.Object, !isFree && isSale);
        Show(_normalButton?.Object, !isFree && !isSale);
        Fill(_productPrice, product.Price.ToStaticString());
        Fill(_salesProductPrice, product.Price.ToStaticString());
        Fill(_productSalesPrice, product.SalePrice.ToStaticString());
        Fill(_productSalesPercentage, product.SaleRate.ToStaticString());
        // Tags start hidden on each call, so a tag has to be set after SetData.
        Show(_salesTag, false);
        Show(_eventTag, false);
    }

    public void ActiveSaleTag() => ShowTag(_salesTag);

    public void ActiveEventTag() => ShowTag(_eventTag);

    public override void OnClickOk()
    {
        base.OnClickOk();
        // Closed before the callback, which may thus open a screen of its own.
        UIManager.Close(this);
        _okCallback?.Invoke();
    }

    protected override void OnInit()
    {
        // The same handler serves all three, as just the look of the offer differs.
        foreach (var button in new[] { _freeButton, _normalButton, _salesButton })
            if (button.Exists()) button.Clicked += OnClickOk;
    }

    /// <summary>The visitor who waits on the screen below would stand in front.</summary>
    protected override void OnShow()
    {
        base.OnShow();
        UIManager.GetUI<InGameGavriOvenContinue>()?.HideCharacter();
    }

    protected override void OnClose()
    {
        base.OnClose();
        // Undoes what OnShow did; the two must stay a pair, or the visitor remains hidden.
        UIManager.GetUI<InGameGavriOvenContinue>()?.ShowCharacter();
    }

    private void ShowTag(SceneObject? tag)
    {
        // Showing one tag hides the other.
        Show(_salesTag, tag == _salesTag);
        Show(_eventTag, tag == _eventTag);
    }

    private static void Fill(Text? text, string words)
    {
        if (text.Exists()) text.Value = words;
    }

    private static void Show(SceneObject? thing, bool isShown)
    {
        if (thing.Exists()) thing.IsActive = isShown;
    }
}
