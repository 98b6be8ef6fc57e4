/*
 * Connects a shop product to Purchase, which does the sending, repeating and refusing. Send builds
 * the request, OnBought passes the granted items to the player before calling Bought, and Explain
 * words the refusals that concern the shop. Bought can be set after construction, since it is read
 * when the reply comes.
 */
using PB.Item;

namespace Zorpa;

/// <summary>Buys a product of the shop from the game's server, for coins or rubies.</summary>
internal sealed class ShopPurchase
{
    private const int PurseFull = 1020, NotForSale = 1306, NotNeeded = 1810;

    private readonly PBShop _product;
    private readonly ShopData _row;
    private readonly HomeShop _shop;
    private readonly Purchase _purchase;

    public ShopPurchase(PBShop product, HomeShop shop)
    {
        (_product, _row, _shop) = (product, MasterData.GetShopItem(product.BillingId)!, shop);
        // ShopEventNo 0 means the ordinary path. Send makes the same test for the request type, so
        // the two must stay in step.
        _purchase = new Purchase(product.ShopEventNo == 0 ? ServerAPI.PURCHASE : ServerAPI.SHOP_EVENT_PURCHASE)
        {
            Bought = OnBought,
            TryAgain = Send,
            AskForNewOffer = shop.ReloadShopList,
            Explain = Explain,
        };
    }

    /// <summary>The player has the goods.</summary>
    public Action? Bought { get; set; }

    /// <summary>Nobody knows whether it is paid.</summary>
    public bool IsUnanswered => _purchase.IsUnanswered;

    /// <summary>
    /// While an earlier request is unanswered, Purchase repeats that one and ignores the request
    /// built here.
    /// </summary>
    public void Send() => _purchase.Send(_product.ShopEventNo == 0
        ? new PBPurchaseRequest { ShopProductList = { _product.BillingId } }
        : new PBEventPurchaseRequest { ShopEventNo = { _product.ShopEventNo }, ShopEventType = _product.ShopEventType });

    private void OnBought(PBPurchaseResponse reply)
    {
        foreach (var item in reply.UserItemList) AppDirector.Player?.SetItems(item.ItemId, item.Amount);
        if (_row.SellType == SellType.coin) AdjustService.SendEvent(AdjustService.Events.EVENT_USE_GOLD);
        Bought?.Invoke();
    }

    /// <summary>
    /// True keeps Purchase from showing its own message. Code 1306 shows a notice with _shop.Leave
    /// as its next step, 1810 one without a next step, and an unlisted code returns false.
    /// </summary>
    private bool Explain(int code)
    {
        var (key, next) = code switch
        {
            NotNeeded => ("#warning_shop_buy_fail3", null),
            NotForSale => ("#warning_shop_buy_fail", _shop.Leave),
            PurseFull => ("#warning_USER_MONEY_MAX", (Action?)_shop.Leave),
            _ => ("", null),
        };
        if (key == "") return false;
        Dialogue.Show<BaseDialogue>(Dialogue.Notice(Localizator.ToLocalString(key, MasterData.GetItem(_row.ItemId)!.Name)), next);
        return true;
    }
}
