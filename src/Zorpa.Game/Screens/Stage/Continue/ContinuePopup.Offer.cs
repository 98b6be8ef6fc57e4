/*
 * Fills the part of the popup that describes the product: the words for the mode, one of the buy
 * buttons with its prices, the picture of the continue item and the other contents of a package.
 * SetContinueItem stores the product in _productInfo before it calls ShowOffer, and everything
 * here reads from that. ShowContinueItem also leaves the number of balls in _addTurnCount.
 * ShowWallet is a separate, later step that opens the top bar unless the price is zero.
 */
using System.Globalization;
using PB.Item;

namespace Zorpa;

/// <summary>What the offer holds and costs.</summary>
public partial class ContinuePopup
{
    /// <summary>What the ids of continue items begin with; their number of balls or steps follows.</summary>
    private static readonly string[] ContinueItems = ["item_con_bubble", "item_con_cell"];

    [Authored] private Text _modeEffectText = null!;
    [Authored] private Text _modeContinueText = null!;
    [Authored] private Image _continueIconImage = null!;

    [Authored] private Button _freeBuyBtn = null!;
    [Authored] private Button _normalBuyBtn = null!;
    [Authored] private Text _reqRubyTxt = null!;
    [Authored] private Image _sellTypeImage = null!;
    [Authored] private Button _saleBuyBtn = null!;
    [Authored] private Text _reqSaleRubyTxt = null!;

    /// <summary>The full price. The line through it grows with its text.</summary>
    [Authored] private Text _originSaleRubyTxt = null!;

    [Authored] private Image _salesSellTypeImage = null!;
    [Authored] private SceneObject _eventTag = null!;
    [Authored] private SceneObject _saleLabel = null!;
    [Authored] private Text _saleText = null!;

    /// <summary>What else comes with a package, or else a word of encouragement.</summary>
    [Authored] private SceneObject _packageRoot = null!;

    [Authored] private List<SceneObject> _packageItemHolders = [];
    [Authored] private List<Image> _packageItemImages = [];
    [Authored] private SceneObject _descTypeText = null!;

    private ItemData? _sellItem;
    /// <summary>
    /// Stays 0 when the offer holds no continue item, or when no number can be read from its id.
    /// </summary>
    private int _addTurnCount;

    private static bool IsBoss => PlayMode.Current.Goals == GoalForm.Life;

    private bool IsFree => _productInfo.Price == 0;

    /// <summary>
    /// A sale may list the product under either id, and one match is enough.
    /// </summary>
    protected bool SaleRuns => ItemSaleEvent.IsSaleItem(_productInfo.ItemId) || ItemSaleEvent.IsSaleItem(_productInfo.BillingId);

    private void ShowOffer()
    {
        _modeEffectText.Value = Localizator.ToLocalString(IsBoss ? "#item_con_cell" : "#item_con_bubble");
        _modeContinueText.Value = Localizator.ToLocalString(IsBoss ? "#ui_ingame_continue_boss_desc" : "#ui_ingame_continue_desc");
        ShowPrice();
        // Must come before the next two calls: IsPackage reads _sellItem, and with the item of an
        // earlier offer it would choose the wrong branch.
        _sellItem = MasterData.GetItem(_productInfo.ItemId);
        ShowContinueItem();
        ShowPackage();
    }

    /// <summary>What the player can pay with.</summary>
    private void ShowWallet()
    {
        if (!IsFree) UIManager.ShowUI<HomeTopBar>();
    }

    private void ShowPrice()
    {
        // One form is compared with three values, so at most one buy button shows. The event tag
        // and the sale label follow the sale button.
        var form = _productInfo.Form(SaleRuns);
        _freeBuyBtn.Object.IsActive = form == OfferForm.Free;
        _normalBuyBtn.Object.IsActive = form == OfferForm.Normal;
        _saleBuyBtn.Object.IsActive = _eventTag.IsActive = _saleLabel.IsActive = form == OfferForm.Sale;
        _reqRubyTxt.Value = _originSaleRubyTxt.Value = _productInfo.Price.ToStaticString();
        _reqSaleRubyTxt.Value = _productInfo.SalePrice.ToStaticString();
        _saleText.Value = Localizator.ToLocalString("#ui_item_sale_percent", _productInfo.SaleRate.ToStaticString());
        _sellTypeImage.Sprite = _salesSellTypeImage.Sprite =
            QuentaResources.GoodsThumbnail(GoodsAlarm.ParseSellType(_productInfo.SellType));
    }

    /// <summary>The picture and the number of balls, of which a package holds one kind.</summary>
    private void ShowContinueItem()
    {
        // A package is searched row by row, because the number of balls stands in the id of the
        // item inside, not in that of the package.
        IEnumerable<string> ids = IsPackage ? MasterData.GetPackgeItems(_productInfo.ItemId).Select(row => row.ItemId) : [_productInfo.ItemId];
        // Ids without master data give null and are passed over. The first continue item wins.
        var item = ids.Select(MasterData.GetItem).FirstOrDefault(item => item?.SubType == ItemSubType.CONTINUE);
        _addTurnCount = item is null ? 0 : CountOf(item.Id);
        // Without a continue item the icon keeps the sprite it had.
        if (item is not null) _continueIconImage.Sprite = QuentaResources.Thumbnail(item, 1);
    }

    private bool IsPackage => _sellItem?.Type == ItemType.PACKAGE;

    /// <summary>
    /// "item_con_bubble5" contains "item_con_bubble"; taking that away leaves "5", so the result is
    /// 5. An id of neither kind leaves an empty text and gives 0.
    /// </summary>
    private static int CountOf(string itemId)
    {
        var kind = ContinueItems.FirstOrDefault(itemId.Contains);
        var count = kind is null ? "" : itemId.Replace(kind, "", StringComparison.Ordinal);
        // Only plain digits pass: a sign, a space, any other suffix or a number too large for an
        // int gives 0.
        return int.TryParse(count, NumberStyles.None, CultureInfo.InvariantCulture, out var balls) ? balls : 0;
    }

    private void ShowPackage()
    {
        // Clears every holder first, so that a smaller package doesn't leave pictures of the one
        // before.
        foreach (var holder in _packageItemHolders) holder.IsActive = false;
        var rows = IsPackage ? MasterData.GetPackgeItems(_productInfo.ItemId) : [];
        // A lone row has nothing to show beside the continue item, so the words take the place of
        // the pictures. A single product has no rows and ends up the same way.
        _packageRoot.IsActive = rows.Count >= 2;
        _descTypeText.IsActive = rows.Count < 2;
        if (rows.Count < 2) return;

        var place = 0;
        // Continue items are left out because ShowContinueItem has already given them the main
        // picture. Here the id decides, not the subtype.
        foreach (var row in rows.Where(row => !ContinueItems.Any(row.ItemId.Contains)))
        {
            // A time item takes one holder, and its count goes into the thumbnail. Anything else
            // takes a holder for each piece: a count of 3 fills three.
            if (MasterData.GetItem(row.ItemId)?.Type == ItemType.TIMEITEM) Show(row.ItemId, row.Count);
            else
                for (var i = 0; i < row.Count; i++) Show(row.ItemId, 1);
        }

        // The calls share place, which moves on with each picture. Once the holders are used up,
        // the rest is dropped silently. Both lists use the same index, so there must be an image
        // for each holder.
        void Show(string itemId, int count)
        {
            if (place >= _packageItemHolders.Count) return;
            _packageItemHolders[place].IsActive = true;
            _packageItemImages[place++].Sprite = QuentaResources.Thumbnail(itemId, count);
        }
    }
}
