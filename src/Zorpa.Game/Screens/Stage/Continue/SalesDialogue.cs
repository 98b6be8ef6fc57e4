/*
 * Shows a text with one product at no cost, at its usual price or at its sale price, and calls
 * back when the player accepts. The caller shows the screen, then calls SetData, and only then
 * ActiveSaleTag or ActiveEventTag, because SetData hides both tags when it gets a product. All
 * three buttons lead to OnClickOk. While it is open, the character of InGameGavriOvenContinue is
 * hidden.
 */
using PB.Item;

namespace Zorpa;

/// <summary>An offer in the middle of a stage. Unlike the messages it is a screen.</summary>
[Bundleable("Sales Dialogue")]
public sealed partial class SalesDialogue : BaseUI
{
    /// <summary>
    /// Any of these parts may be unassigned; each use passes over a null.
    /// </summary>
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

    /// <param name="saleRuns">Without a sale the usual price is asked, whatever the product says.</param>
    public void SetData(string key, PBIngameProductInfo? product, Action? okCallback, bool saleRuns = true)
    {
        _okCallback = okCallback;
        _description?.Value = Localizator.ToLocalString(key);
        // Without a product only the text and the callback change; buttons, prices and tags stay
        // as they were.
        if (product is null) return;

        var currency = QuentaResources.GoodsThumbnail(GoodsAlarm.ParseSellType(product.SellType));
        _productIcon?.Sprite = currency;
        _salesProductIcon?.Sprite = currency;

        var form = product.Form(saleRuns);
        _freeButton?.Object.IsActive = form == OfferForm.Free;
        _salesButton?.Object.IsActive = form == OfferForm.Sale;
        _normalButton?.Object.IsActive = form == OfferForm.Normal;
        _productPrice?.Value = product.Price.ToStaticString();
        _salesProductPrice?.Value = product.Price.ToStaticString();
        _productSalesPrice?.Value = product.SalePrice.ToStaticString();
        _productSalesPercentage?.Value = product.SaleRate.ToStaticString();
        ShowTag(null);
    }

    public void ActiveSaleTag() => ShowTag(_salesTag);

    public void ActiveEventTag() => ShowTag(_eventTag);

    public override void OnClickOk()
    {
        base.OnClickOk();
        // Closes before the callback runs, so that whatever the callback opens doesn't meet this
        // screen still waiting for an answer.
        UIManager.Close(this);
        _okCallback?.Invoke();
    }

    protected override void OnInit()
    {
        foreach (var button in new[] { _freeButton, _normalButton, _salesButton }) button?.Clicked += OnClickOk;
    }

    /// <summary>The visitor who waits on the screen below would stand in front.</summary>
    protected override void OnShow()
    {
        base.OnShow();
        UIManager.GetUI<InGameGavriOvenContinue>()?.HideCharacter();
    }

    /// <summary>
    /// Undoes what OnShow did to the screen below. ShowCharacter also starts the character's idle
    /// animation again.
    /// </summary>
    protected override void OnClose()
    {
        base.OnClose();
        UIManager.GetUI<InGameGavriOvenContinue>()?.ShowCharacter();
    }

    /// <summary>
    /// At most one tag shows: each is on only if it is the one passed in, so null turns both off.
    /// </summary>
    private void ShowTag(SceneObject? tag)
    {
        _salesTag?.IsActive = tag == _salesTag;
        _eventTag?.IsActive = tag == _eventTag;
    }
}
