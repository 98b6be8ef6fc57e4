using System.Numerics;
using PB.Enum;
using PB.Item;

namespace Zorpa;

// How products leave the shelf: for real money, for coins and rubies, or by way of their contents.
public sealed partial class HomeShop
{
    private readonly Dictionary<(string BillingId, int EventNo), ShopPurchase> _purchases = [];

    /// <summary>Always the same one for a product: it remembers when nobody knows whether that is paid.</summary>
    internal ShopPurchase PurchaseOf(PBShop product)
    {
        var key = (product.BillingId, product.ShopEventNo);
        if (!_purchases.TryGetValue(key, out var purchase)) _purchases.Add(key, purchase = new ShopPurchase(product, this));
        return purchase;
    }

    /// <param name="place">From where it flies to the player's goods.</param>
    internal void Buy(PBShop product, Vector3 place)
    {
        var row = MasterData.GetShopItem(product.BillingId)!;
        if (!PurchaseOf(product).IsUnanswered && !GoodsAlarm.Check(row)) return;
        if (row.ShopItem == ShopItemType.package) UIManager.ShowUI<HomeShopPackagePopup>()?.SetPackage(product, () => OnBought(product));
        else if (row.ShopItem == ShopItemType.item && row.SellType == SellType.cash) BuyInStore(product, row, place);
        else if (row.ShopItem == ShopItemType.item) BuyHere(product, row, place);
    }

    /// <summary>It isn't sold now, so the player goes back to where the way here began.</summary>
    internal void Leave()
    {
        if (!IsActive) return;
        UIManager.Close(this);
        UIManager.PopState();
    }

    private void BuyInStore(PBShop product, ShopData row, Vector3 place) => new StorePurchase(row, product.ShopEventNo)
    {
        Bought = () => Receive(product, row, place),
        Refused = () => StorePurchase.TellFailure(row, Leave),
        Cancelled = () => StorePurchase.TellFailure(row),
        SoldByServer = () => BuyHere(product, row, place),
    }.Start();

    private void BuyHere(PBShop product, ShopData row, Vector3 place)
    {
        var (purchase, item) = (PurchaseOf(product), MasterData.GetItem(row.ItemId)!);
        purchase.Bought = () => Receive(product, row, place);
        if (purchase.IsUnanswered)
            purchase.Send();
        else if (item.Type == ItemType.CHURROS && TimeManager.IsTimeItemEnabled(RewardChecker.CHURROS_TIME))
            Dialogue.Show<BaseDialogue>(Dialogue.Notice(Localizator.ToLocalString("#warning_shop_buy_fail3", item.Name)));
        else
            Dialogue.Show<BaseDialogue>(Dialogue.Message(Localizator.ToLocalString("#warning_shop_buy_ask", item.Name)), purchase.Send);
    }

    private void Receive(PBShop product, ShopData row, Vector3 place)
    {
        var bar = UIManager.GetUI<HomeTopBar>();
        switch (MasterData.GetItem(row.ItemId)!.Type)
        {
            case ItemType.CHURROS: bar?.PlayAddChurros(place); break;
            case ItemType.COIN: bar?.PlayAddCoin(place); break;
            case ItemType.RUBY: bar?.PlayAddRuby(place); break;
        }
        OnBought(product);
    }

    /// <summary>What nobody can buy twice is gone at once.</summary>
    private void OnBought(PBShop product)
    {
        if (product.PurchaseType != PBPurchaseType.Once) return;
        EventManager.RemoveShopEvent(product);
        ReloadShopList();
    }
}
