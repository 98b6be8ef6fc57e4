using System.Collections;
using PB.Item;

namespace Zorpa;

/// <summary>A thing to take into the next stage, from the bag, for its price, or for nothing while its time item runs.</summary>
public sealed class OutGameItemSlot : Component
{
    private const int MostShown = 99;

    /// <summary>Seconds between two looks at the remaining time.</summary>
    private const float RefreshTime = 0.5f;

    [Authored] private Button _button = null!;
    [Authored] private SceneObject _itemPoint = null!;
    [Authored] private Text _numberTxt = null!;
    [Authored] private Text _timeTxt = null!;

    /// <summary>One for each look of the price: as it is, and chosen.</summary>
    [Authored] private List<Image> _priceIcons = [];

    [Authored] private List<Text> _priceTxts = [];
    [Authored] private SceneObject _sale = null!;
    [Authored] private Text _saleTxt = null!;

    /// <summary>A lesson gives it, whatever the player has.</summary>
    [Authored] private bool _isTutorial;

    /// <summary>Null for a place that stays empty.</summary>
    private PBOutgameProductInfo? _slotData;

    private HomeBaseEntryPopup _basePopup = null!;
    private Routine? _timer;

    public string ItemId => _slotData?.ItemId ?? "";

    /// <summary>What the player takes along of it; null for nothing.</summary>
    internal TakenItem? Taken => Access switch
    {
        ItemAccess.Unlimited => new TakenItem(ItemId, _slotData!.TimeItemId()),
        _ when !IsChosen => null,
        ItemAccess.Owned => new TakenItem(ItemId, ItemId),
        _ => new TakenItem(ItemId, ItemId, _slotData!.BillingId),
    };

    private ItemAccess Access => _slotData switch
    {
        null => ItemAccess.Locked,
        _ when _isTutorial => ItemAccess.Owned,
        _ => _slotData.Access(Count, TimeManager.IsTimeItemEnabled(_slotData.TimeItemId())),
    };

    private long Count => Server.IsLoginSuccess && !_isTutorial ? AppDirector.Player?.GetGoodCount(ItemId) ?? 0 : 0;

    /// <summary>What was to be bought may have come into the bag meanwhile, but nothing in the bag turns into a purchase.</summary>
    private bool IsChosen => _basePopup.ItemBuySelected(ItemId) || (Count > 0 || _isTutorial) && _basePopup.ItemSelected(ItemId);

    private ShopData? ItemShopData => _slotData is { BillingId: not "" } ? MasterData.GetShopItem(_slotData.BillingId) : null;

    /// <summary>Once, right after it was made.</summary>
    public void SetSlot(PBOutgameProductInfo? slotData, HomeBaseEntryPopup basePopup)
    {
        (_slotData, _basePopup) = (slotData, basePopup);
        if (slotData is null) return;
        QuentaResources.Item(ItemId)?.SetParent(_itemPoint, keepWorld: false);
        ShowPrice(slotData);
        Invalidate();
    }

    /// <summary>Shows what the player has of it and wants with it.</summary>
    public void Invalidate()
    {
        StopTimer();
        var (access, isFree) = (Access, _isTutorial || _slotData?.BillingId == "");
        Object.Need<Animator>().Play(access switch
        {
            ItemAccess.Locked => "Lock",
            ItemAccess.Unlimited => "Time",
            _ when IsChosen && _isTutorial => "TutorialCheck",
            _ when IsChosen => isFree ? "CheckFree" : "Check",
            ItemAccess.Owned => isFree ? "NumberFree" : "Number",
            _ => "Buy",
        });
        _numberTxt.Value = Count > MostShown ? $"{MostShown}+" : Count.ToStaticString();
        _sale.IsActive = access is ItemAccess.Owned or ItemAccess.ForSale && !isFree && _slotData!.IsOnSale();
        if (access == ItemAccess.Unlimited) _timer = Run(ShowTime());
        if (access == ItemAccess.ForSale && IsChosen) AddToBePayProduct();
        else RemoveToBePayProduct();
    }

    /// <summary>The lesson has chosen it for the player.</summary>
    public void SetTutorialCheck() => Object.Need<Animator>().Play("TutorialCheck");

    /// <summary>What it shows now holds for the stage that begins.</summary>
    public void StopTimer() => _timer?.Stop();

    public void OnClickItemButton()
    {
        var isTouchable = _basePopup.IsItemTouchable();
        if (isTouchable && Access == ItemAccess.Locked)
        {
            SoundManager.PlaySfx("ui_click_item_lock");
            _basePopup.OnSelectLock();
            return;
        }
        if (!_isTutorial) SoundManager.PlayButtonGlobalDefault();
        if (isTouchable) Touch();
    }

    protected override void OnCreated() => _button.Clicked += OnClickItemButton;

    protected override void OnDisabled() => RemoveToBePayProduct();

    /// <summary>What is free now comes along anyway.</summary>
    private void Touch()
    {
        if (Access == ItemAccess.Unlimited) _basePopup.OnSelectItem(_slotData!.TimeItemId());
        else if (IsChosen) PutBack();
        else if (Access == ItemAccess.Owned || GoodsAlarm.Check(ItemShopData)) Choose();
    }

    private void Choose()
    {
        if (Access == ItemAccess.Owned) _basePopup.AddSelectedItem(ItemId);
        else _basePopup.AddBuySelectedItem(ItemId);
        Invalidate();
        _basePopup.OnSelectItem(ItemId);
    }

    private void PutBack()
    {
        _basePopup.RemoveSelectedItem(ItemId);
        _basePopup.RemoveBuySelectedItem(ItemId);
        Invalidate();
        _basePopup.OnSelectItem("");
    }

    private void ShowPrice(PBOutgameProductInfo product)
    {
        foreach (var icon in _priceIcons) icon.Sprite = QuentaResources.GoodsThumbnail(GoodsAlarm.ParseSellType(product.SellType));
        foreach (var text in _priceTxts) text.Value = product.PriceToPay().ToStaticString();
        _saleTxt.Value = $"{product.SaleRate}%";
    }

    private IEnumerator ShowTime()
    {
        var timeItemId = _slotData!.TimeItemId();
        while (TimeManager.IsTimeItemEnabled(timeItemId))
        {
            _timeTxt.Value = TimeManager.GetRemainItemTime(timeItemId);
            yield return Util.WaitForSeconds(RefreshTime);
        }
        Dialogue.Show<BaseDialogue>(Dialogue.Message("#item_time_over1"));
        Invalidate();
    }

    /// <summary>The top bar shows what is left after the start.</summary>
    private void AddToBePayProduct()
    {
        AppDirector.Player?.Wallet.AddToBePayProduct(ItemShopData);
        UIManager.GetUI<HomeTopBar>()?.UpdateData();
    }

    private void RemoveToBePayProduct()
    {
        AppDirector.Player?.Wallet.RemoveToBePayProduct(ItemShopData);
        UIManager.GetUI<HomeTopBar>()?.UpdateData();
    }
}
