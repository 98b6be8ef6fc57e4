/*
 * Draws one product of the shop's list and hands a touch on to HomeShop.Buy. UpdateItem finds the
 * shop row and the item, fills one of three looks, and leaves the price to ShowPrice, which shows
 * either the store's price or one in coins or rubies. Both lookups count on HomeShop having left
 * out products that the tables don't know.
 */
using PB.Item;

namespace Zorpa;

/// <summary>A product on its shelf. A touch anywhere on it buys it.</summary>
[Bundleable("Home_ShopItem")]
public sealed class HomeShopItem : ScrollListItem<PBShop>
{
    [Authored] private Image _icon = null!;
    [Authored] private Image _packageIcon = null!;
    [Authored] private HomeShopItemLook _default = null!;

    /// <summary>For a product that brings something on top.</summary>
    [Authored] private HomeShopItemLook _event = null!;

    [Authored] private HomeShopItemLook _package = null!;
    [Authored] private Text _cashPrice = null!;
    [Authored] private SceneObject _goodsPrice = null!;
    [Authored] private Text _goodsPriceText = null!;
    [Authored] private SceneObject _rubyIcon = null!;
    [Authored] private SceneObject _coinIcon = null!;

    public override void UpdateItem()
    {
        var product = MasterData.GetShopItem(Data.BillingId)!;
        var item = MasterData.GetItem(product.ItemId)!;
        // Switched off first, since Show turns on just the look it is called on and an earlier one
        // would stay visible.
        _default.Object.IsActive = _event.Object.IsActive = _package.Object.IsActive = false;
        if (product.ShopItem == ShopItemType.item) ShowItem(product, item);
        else
        {
            _packageIcon.Sprite = QuentaResources.Thumbnail(item, 1);
            _package.Show(Data.TagKey(), item.Name, item.Description);
        }
        ShowPrice(product);
    }

    protected override void OnClick()
    {
        SoundManager.PlayButtonGlobalDefault();
        // Bought goods fly to the top bar from the icon's place; for a package, Buy doesn't use
        // it.
        UIManager.GetUI<HomeShop>()!.Buy(Data, _icon.Transform.Position);
    }

    private void ShowItem(ShopData product, ItemData item)
    {
        var (tag, all) = (Data.TagKey(), product.Count + product.BonusCount);
        // The picture follows the amount: coins, rubies and churros count with their bonus, a time
        // item without it, and other types as one.
        _icon.Sprite = QuentaResources.Thumbnail(item, item.Type switch
        {
            ItemType.COIN or ItemType.RUBY or ItemType.CHURROS => all,
            ItemType.TIMEITEM => product.Count,
            _ => 1,
        });
        switch (item.Type)
        {
            case ItemType.ITEM or ItemType.GACHATICKET or ItemType.CHARACTER:
                _default.Show(tag, $"{item.Name}X{product.Count}");
                break;
            case ItemType.TIMEITEM or ItemType.STAMP:
                _default.Show(tag, item.Name);
                break;
            // Reached by types not named above, such as coins. With a Count of 100 and a
            // BonusCount of 10, the title is "110", the description "100 +", and the bonus text
            // "10" with the translated word.
            case var _ when product.BonusCount != 0:
                _event.Show(tag, $"{all}", $"{product.Count} +", $"{product.BonusCount} {Localizator.ToLocalString("#ui_shop_common_bonus")}");
                break;
            default:
                _default.Show(tag, $"{product.Count}");
                break;
        }
    }

    private void ShowPrice(ShopData product)
    {
        var isCash = product.SellType == SellType.cash;
        (_cashPrice.Object.IsActive, _goodsPrice.IsActive) = (isCash, !isCash);
        _cashPrice.Value = isCash ? BillingUtil.PriceOf(product) : "";
        _goodsPriceText.Value = $"{product.SellPrice}";
        _rubyIcon.IsActive = product.SellType == SellType.ruby;
        _coinIcon.IsActive = !_rubyIcon.IsActive;
    }
}
