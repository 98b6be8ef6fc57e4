using PB.Event;
using PB.Item;

namespace Zorpa;

// The price, and the way to the product.
public sealed partial class HomeSalesPopup
{
    [Authored] private Button _buy = null!;

    /// <summary>Stands in for the other while the product can't be bought, and tells why.</summary>
    [Authored] private Button _sold = null!;

    [Authored] private List<Text> _prices = [];
    [Authored] private List<Image> _priceIcons = [];

    private PBSalesPopupEventItem? Item => Data.SalesPopupEventItem.ElementAtOrDefault(_step);

    /// <summary>Null when the shop doesn't know it.</summary>
    private ShopData? Product => Item is { } item ? MasterData.GetShopItem(item.BillingId) : null;

    /// <summary>Why the player can't buy it now; null when nothing is in the way.</summary>
    private string? Hindrance
    {
        get
        {
            if (!IsLadder) return EventManager.IsMaxBuySalesPopup(Data) ? "#ui_salespopup_msg_limit" : null;
            var (next, seen) = (EventManager.CurrentBuyEnableSeqOfSalesPopupEvent(Data), Item?.Seq);
            return seen == next ? null : seen > next ? "#ui_salespopup_msg_firstbuy" : "#ui_salespopup_msg_alreadybuy";
        }
    }

    public void OnClickBuy()
    {
        SoundManager.PlayButtonGlobalDefault();
        // The pages may be on their way to another product, but the button tells of this one.
        if (IsLadder) _pager.SetFocus(_step);
        if (Data.EventMaster.TimeLeft(TimeManager.Now) <= TimeSpan.Zero) Tell("#ui_salespopup_msg_end");
        else if (Hindrance is { } why) Tell(why);
        else if (Product is { } product && GoodsAlarm.Check(product)) Buy(product);
    }

    /// <summary>For coins or rubies.</summary>
    public void OnNormalBuyClick() => Report(request: null);

    /// <summary>The player has paid in the store, and has the goods.</summary>
    public void OnCashBuySuccess() => Report(new PaidInStore());

    private static void Tell(string message) => Dialogue.Show<BaseDialogue>(Dialogue.Notice(message));

    private void Buy(ShopData product)
    {
        if (MasterData.GetItem(product.ItemId)?.Type == ItemType.PACKAGE)
            UIManager.ShowUI<HomeShopPackagePopup>()?.SetPackage(product, OnCashBuySuccess, OnNormalBuyClick);
        else if (product.SellType != SellType.cash)
            OnNormalBuyClick();
        else
            new StorePurchase(product)
            {
                Bought = OnCashBuySuccess,
                Refused = () => Tell("#ui_salespopup_msg_fail"),
                Cancelled = () => Tell("#ui_salespopup_msg_fail"),
                SoldByServer = OnNormalBuyClick,
            }.Start();
    }

    /// <summary>
    /// Without an answer the same request goes out again, or the player goes to the title, where the server tells what was bought.
    /// Nothing can be paid for twice in between.
    /// </summary>
    private void Report(PaidInStore? request) => Server.Report<PBESalesPopupEventPurchaseResponse>(
        ServerAPI.SalesPopupEventPurchase(Data.EventMaster.EventNo, Item!.Seq), request, OnPurchaseSuccess, (code, sendAgain) =>
        {
            if (code == Server.Http.Unauthorized) return;
            if (code == 0 || request is not null)
                Dialogue.ShowAboveCovers<ImagePopup>(Dialogue.TryAgain(PBExtension.ConnectFail), sendAgain, AppDirector.GotoLogin);
            else
                Tell(code == PBExtension.EventOver ? "#ui_salespopup_msg_end" : "#ui_salespopup_msg_fail");
        });

    private void OnPurchaseSuccess(PBESalesPopupEventPurchaseResponse reply)
    {
        UIManager.CloseUI<HomeShopPackagePopup>();
        EventManager.SetPurchasedSalesPopupEvents(reply.UserSalesPopupEvent);
        EventManager.UpdateEventIcons();
        if (IsLadder && _step + 1 < Data.SalesPopupEventItem.Count) _pager.SetFocus(++_step);
        ShowProduct();
        var thanks = Localizator.ToLocalString("#ui_salespopup_msg_success");
        if (!IsLadder && Data.PurchaseLimit > 0)
            thanks += $"\n{EventManager.GetPurchasedSalesPopupEventCount(Data.EventMaster.EventNo)}/{Data.PurchaseLimit}";
        Tell(thanks);
    }

    private void ShowProduct()
    {
        _pageRoot.Show(Data.SalesPopupEventItem.Count, _step);
        var (product, isOpen) = (Product, Hindrance is null);
        (_buy.Object.IsActive, _sold.Object.IsActive) = (product is not null && isOpen, product is not null && !isOpen);
        if (product is null) return;
        ShowPrice(product);
        if (product.SellType != SellType.cash) return;
        // The store may have another price by now.
        BillingUtil.GetProductInfo([product.ProductId], isSuccess =>
        {
            if (isSuccess && this.Exists() && Product == product) ShowPrice(product);
        });
    }

    private void ShowPrice(ShopData product)
    {
        var isCash = product.SellType == SellType.cash;
        foreach (var price in _prices) price.Value = isCash ? BillingUtil.PriceOf(product) : $"{product.SellPrice}";
        foreach (var icon in _priceIcons)
        {
            icon.Object.IsActive = !isCash;
            icon.Sprite = QuentaResources.GoodsThumbnail(product.SellType);
        }
    }
}
