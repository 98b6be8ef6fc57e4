using PB.Item;

namespace Zorpa;

/// <summary>What is in a package, and what it costs.</summary>
[Bundleable("Home_P_ShopPackage")]
public sealed partial class HomeShopPackagePopup : BaseUI
{
    [Authored] private Text _title = null!;
    [Authored] private Text _description = null!;
    [Authored] private Image _picture = null!;
    [Authored] private SceneObject _contents = null!;
    [Authored] private ObjectTemplate _row = null!;
    [Authored] private ObjectTemplate _item = null!;
    [Authored] private Button _goodsButton = null!;
    [Authored] private Image _goodsIcon = null!;
    [Authored] private Text _goodsPrice = null!;
    [Authored] private Button _cashButton = null!;
    [Authored] private Text _cashPrice = null!;

    private ShopData _product = null!;

    /// <summary>Where it stands in the shop; null for an offer from elsewhere.</summary>
    private PBShop? _shelf;

    private Action _bought = null!;
    private Action _buyForGoods = null!;

    private bool IsCash => _product.SellType == SellType.cash;

    /// <param name="successCallback">The player has it.</param>
    public void SetPackage(PBShop shopData, Action successCallback)
    {
        _shelf = shopData;
        Show(MasterData.GetShopItem(shopData.BillingId)!, successCallback, BuyFromShelf);
    }

    /// <summary>For an offer that doesn't come from the shop.</summary>
    /// <param name="cashPackageSuccessCallback">The player has paid real money for it, and knows nothing of it yet.</param>
    /// <param name="normalPackagePurchaseCallback">Buys it for anything else.</param>
    public void SetPackage(ShopData billingData, Action cashPackageSuccessCallback, Action normalPackagePurchaseCallback)
    {
        _shelf = null;
        Show(billingData, cashPackageSuccessCallback, normalPackagePurchaseCallback);
    }

    protected override void OnInit() => _goodsButton.Clicked += OnClickOk;

    private void Show(ShopData product, Action bought, Action buyForGoods)
    {
        (_product, _bought, _buyForGoods) = (product, bought, buyForGoods);
        if (MasterData.GetItem(product.ItemId) is { } item)
        {
            _title.Value = item.Name;
            _description.Value = Localizator.ToLocalString("#ui_shop_package_desc", item.Name);
            _picture.Sprite = QuentaResources.Thumbnail(item, 1);
        }
        ShowContents(MasterData.GetPackgeItems(product.ItemId));
        ShowPrice();
        Object.Area!.Rebuild();
    }

    /// <summary>Two lie side by side. An odd one joins the last two.</summary>
    private void ShowContents(IReadOnlyList<PackageData> contents)
    {
        foreach (var row in _contents.Children.ToArray()) row.DestroyNow();
        var rows = new SceneObject[contents.Count < 2 ? contents.Count : contents.Count / 2];
        for (var i = 0; i < rows.Length; i++) rows[i] = _row.Instantiate(_contents);
        for (var i = 0; i < contents.Count; i++)
        {
            var item = _item.Instantiate(rows[Math.Min(i / 2, rows.Length - 1)]).Need<HomeShopPackageListItem>();
            item.SetUI(contents[i].ItemId, contents[i].Count);
        }
    }

    private void ShowPrice()
    {
        (_cashButton.Object.IsActive, _goodsButton.Object.IsActive) = (IsCash, !IsCash);
        ThumbnailHelper.UpdateSellTypeSprite(_goodsIcon, _goodsPrice, _product.SellType, _product.SellPrice);
        if (!IsCash) return;
        var product = _product;
        _cashPrice.Value = BillingUtil.PriceOf(product);
        // The store may have another price by now.
        BillingUtil.GetProductInfo([product.ProductId], isSuccess =>
        {
            if (isSuccess && _product == product) _cashPrice.Value = BillingUtil.PriceOf(product);
        });
    }
}
