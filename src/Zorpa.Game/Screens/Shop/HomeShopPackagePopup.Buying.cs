/*
 * Buys the package when the player confirms. OnClickOk runs _buyForGoods unless the price is in
 * cash; then it starts a StorePurchase, which can still turn to _buyForGoods through SoldByServer.
 */
namespace Zorpa;

// The buy buttons.
public sealed partial class HomeShopPackagePopup
{
    /// <summary>Coins and rubies are the player's at once; all else comes by letter.</summary>
    private bool HasLetters => MasterData.GetPackgeItems(_product.ItemId)
        .Any(content => MasterData.GetItem(content.ItemId)?.Type is not (null or ItemType.COIN or ItemType.RUBY));

    public override void OnClickOk()
    {
        base.OnClickOk();
        if (!IsCash)
        {
            _buyForGoods();
            return;
        }
        // A local copy, so that late callbacks still name this package if the field has changed.
        var product = _product;
        new StorePurchase(product, _shelf?.ShopEventNo ?? 0)
        {
            Bought = OnBought,
            Refused = () => StorePurchase.TellFailure(product),
            Cancelled = () => StorePurchase.TellFailure(product),
            SoldByServer = _buyForGoods,
        }.Start();
    }

    private void BuyFromShelf()
    {
        // The shop keeps one purchase for each product, so an unanswered one is taken up again
        // here. This needs a shelf product and a HomeShop to ask.
        var purchase = UIManager.GetUI<HomeShop>()!.PurchaseOf(_shelf!);
        purchase.Bought = OnBought;
        purchase.Send();
    }

    private void OnBought()
    {
        UIManager.Close(this);
        if (HasLetters) HomeMessageBox.OnNewLetter();
        _bought();
        if (_shelf is not null) Dialogue.Show<ImagePopup>(Dialogue.Picture("Happy", "#ui_salespopup_msg_success"));
    }
}
