using System.Collections;
using PB.Auth;
using PB.Common;
using PB.Item;

namespace Zorpa;

/// <summary>
/// Buys a product for real money: the game's server notes the order, the store takes the money and tells the server, and the goods are
/// the player's. Every way through it ends in one of the four answers, or at the title.
/// </summary>
/// <param name="shopEventNo">0 for a product outside any offer of the shop.</param>
internal sealed class StorePurchase(ShopData product, int shopEventNo = 0)
{
    private Action? _answer;

    /// <summary>The player has the goods already.</summary>
    public required Action Bought { get; init; }

    /// <summary>The server doesn't sell it now.</summary>
    public required Action Refused { get; init; }

    /// <summary>The store took no money: the player thought better of it, or something went wrong there.</summary>
    public required Action Cancelled { get; init; }

    /// <summary>The server sells it itself, without the store.</summary>
    public required Action SoldByServer { get; init; }

    /// <summary>What players hear who got nothing.</summary>
    public static void TellFailure(ShopData product, Action? next = null) => Dialogue.Show<ImagePopup>(
        Dialogue.Picture("Wenri", MasterData.GetItem(product.ItemId) is { } item
            ? Localizator.ToLocalString("#warning_shop_buy_fail", item.Name)
            : "#ui_salespopup_msg_fail"),
        next, next);

    public void Start() => Util.Run(Buy());

    private IEnumerator Buy()
    {
        _answer = null;
        var covers = LoadingManager.Instance;
        covers.Init(LoadingManager.LoadingFlag.BILLING, null);
        covers.Cover(LoadingManager.LoadingFlag.BILLING);
        try
        {
            // Who comes back to the window signs in quietly; a second request meanwhile would get no answer.
            while (Server.IsUnderWay(ServerAPI.AUTHORIZE)) yield return null;
            SignIn();
            while (_answer is null) yield return null;
        }
        finally
        {
            covers.Uncover(LoadingManager.LoadingFlag.BILLING);
        }
        _answer();
        // What flies there is counted when it lands.
        UIManager.GetUI<HomeTopBar>()?.UpdateData();
    }

    /// <summary>What it says doesn't matter here: the server takes no order from a stranger.</summary>
    private void SignIn() => Server.Report<PBSuccessResponse>(
        ServerAPI.AUTHORIZE, new PBAuthRequest { OstrelToken = OstrelManager.AccessToken }, _ => Reserve(), Refuse);

    private void Reserve() => Server.Report<PBPurchaseReserveResponse>(
        ServerAPI.BILLING_RESERVE, new PBPurchaseReserveRequest { BillingId = product.ProductId, ShopEventNo = shopEventNo }, Pay, Refuse);

    private void Refuse(long code, Action sendAgain) => _answer = Refused;

    private void Pay(PBPurchaseReserveResponse order)
    {
        if (order.ShopOrderId == "") _answer = SoldByServer;
        else BillingUtil.DoPurchase(product.ProductId, order.ShopOrderId, order.CallbackServer, (isSuccess, _, _, error) =>
        {
            if (isSuccess) TakeGoods();
            else if (BillingUtil.IsPaidFor(error)) AskAgain(order.ShopOrderId);
            else _answer = Cancelled;
        });
    }

    /// <summary>The goods are the player's, and only the server can say so. At the title the store tells it once more.</summary>
    private void AskAgain(string orderId) => Dialogue.ShowAboveCovers<ImagePopup>(
        Dialogue.TryAgain(PBExtension.ConnectFail),
        () => BillingUtil.BillingInitialize(finished =>
        {
            if (finished is null) AskAgain(orderId);
            else if (finished.Contains(orderId)) TakeGoods();
            else _answer = Cancelled;
        }),
        AppDirector.GotoLogin);

    /// <summary>The server has added the same by now.</summary>
    private void TakeGoods()
    {
        AppDirector.Player?.AddItems(product.ItemId, product.Count, product.BonusCount);
        HomeGachaAppear.BuyRuby = true;
        _answer = Bought;
    }
}
