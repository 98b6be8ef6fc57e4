/*
 * Shows one product with its picture, count and price, and buys it through a Purchase that the
 * slot keeps for its whole life. SetSlot has to come first, because buying and its callbacks work
 * on the product and popup stored there. Both buttons lead to Buy, which sends the request;
 * success updates the player's items and closes the popup, while a call for a new offer looks the
 * item up again and passes SetItem on as the receiver.
 */
using System.Numerics;
using PB.Enum;
using PB.Item;

namespace Zorpa;

/// <summary>What is for sale, with its price, and the way to get it.</summary>
public sealed class HomeBuyItemSlot : Component
{
    [Authored] private SceneObject _itemPoint = null!;
    [Authored] private Text _countText = null!;
    [Authored] private Button _buyButton = null!;
    [Authored] private Image _priceIcon = null!;
    [Authored] private Text _priceText = null!;
    [Authored] private Button _saleButton = null!;
    [Authored] private Image _saleIcon = null!;
    [Authored] private Text _salePriceText = null!;

    /// <summary>The full price. The line through it grows with its text.</summary>
    [Authored] private Text _oldPriceText = null!;

    [Authored] private SceneObject _saleLabel = null!;
    [Authored] private Text _saleText = null!;
    [Authored] private SceneObject _eventLabel = null!;

    private readonly Purchase _purchase;
    private PBIngameProductInfo _product = new();
    private HomeBuyItemPopup? _parentPopup;
    private SceneObject? _itemObj;

    public HomeBuyItemSlot() => _purchase = new Purchase(ServerAPI.PURCHASE)
    {
        Bought = OnBought,
        TryAgain = Buy,
        AskForNewOffer = AskAgain,
    };

    public void SetSlot(PBIngameProductInfo product, HomeBuyItemPopup popup)
    {
        (_product, _parentPopup) = (product, popup);
        // The same Purchase serves one product after another, so it must drop the last one before
        // this one can be bought.
        _purchase.Forget();
        ShowItem();
        ShowPrice();
    }

    public void OnClickBuy()
    {
        SoundManager.PlayButtonGlobalDefault();
        Buy();
    }

    protected override void OnCreated()
    {
        _buyButton.Clicked += OnClickBuy;
        _saleButton.Clicked += OnClickBuy;
    }

    private void ShowItem()
    {
        // A slot can be filled again while it is open, and the old picture would stay under the
        // new one.
        _itemObj?.Destroy();
        _itemObj = QuentaResources.Item(_product.ItemId);
        _itemObj?.SetParent(_itemPoint, keepWorld: false);
        _itemObj?.Transform.LocalPosition = Vector3.Zero;
        var count = MasterData.GetShopItem(_product.BillingId)?.Count ?? 0;
        // A product missing from the master data counts as 0. Counts of 0 and 1 show no text,
        // while 5 shows "x5".
        _countText.Value = count < 2 ? "" : $"x{count}";
    }

    private void ShowPrice()
    {
        var isSale = _product.Form() == OfferForm.Sale;
        // Just one of the two buttons is seen. The texts of both are filled either way.
        _buyButton.Object.IsActive = !isSale;
        _saleButton.Object.IsActive = _saleLabel.IsActive = _eventLabel.IsActive = isSale;
        _priceText.Value = _oldPriceText.Value = _product.Price.ToStaticString();
        _salePriceText.Value = _product.SalePrice.ToStaticString();
        _saleText.Value = Localizator.ToLocalString("#ui_item_sale_percent", _product.SaleRate.ToStaticString());
        _priceIcon.Sprite = _saleIcon.Sprite = QuentaResources.GoodsThumbnail(GoodsAlarm.ParseSellType(_product.SellType));
    }

    private void Buy()
    {
        if (_purchase.IsUnderWay) return;
        // An unanswered purchase goes out again without the check, so a balance that the first try
        // has already lowered can't hold it back.
        if (_purchase.IsUnanswered || GoodsAlarm.Check(_product.SellType, _product.PriceToPay()))
            _purchase.Send(new PBPurchaseRequest { ShopProductList = { _product.BillingId } });
    }

    /// <summary>The player has it from now on, whatever becomes of the stage.</summary>
    private void OnBought(PBPurchaseResponse reply)
    {
        foreach (var item in reply.UserItemList) AppDirector.Player?.SetItems(item.ItemId, item.Amount);
        if (_product.SellType == PBSellType.SellCoin) AdjustService.SendEvent(AdjustService.Events.EVENT_USE_GOLD);
        UIManager.Close(_parentPopup!);
        // The bar hears of the item after the player's amounts are updated and the popup is
        // closed.
        UIManager.GetUI<InGameItem>()?.OnBuyItem(_product.ItemId);
    }

    private void AskAgain()
    {
        // An item without a slot in this type of stage asks for nothing, and the popup stays as it
        // is.
        if (MasterData.GetSlotItem(StageManager.GetStageType(), StageSlotType.IN, _product.ItemId) is { } slot)
            InGameItemChecker.CheckInGameItem(slot.Order, _parentPopup!.SetItem, null);
    }
}
