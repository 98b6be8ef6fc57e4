/*
 * Shows one shelf of products at a time, chosen by a tab, by a caller or by what was open before.
 * The three Set...UI methods for the shelves go through ShowShelf, which marks the tab and hides
 * the extras, and then fill the list with ShowProducts. CurrentShopType is what they share: a
 * reload and a late answer about prices look there to see what is open. OnShow picks no shelf, so
 * that has to follow, as Open does with goThere and OnPopUI with ReloadShopList.
 */
using System.Numerics;
using PB.Item;

namespace Zorpa;

/// <summary>Everything that can be bought, on a shelf each for churros, coins and rubies.</summary>
[Bundleable("Home_P_Shop")]
public sealed partial class HomeShop : BaseUI
{
    public const string SHOPTYPE_RUBY = "RUBY";
    public const string SHOPTYPE_COIN = "COIN";
    public const string SHOPTYPE_CHURROS = "CHURROS";

    [Authored] private Text _titleText = null!;
    [Authored] private Text _bottomText = null!;
    [Authored] private SectionedVerticalScrollList _products = null!;
    [Authored] private Toggle _churrosTab = null!;
    [Authored] private Toggle _coinTab = null!;
    [Authored] private Toggle _rubyTab = null!;

    /// <summary>The open shelf.</summary>
    public string CurrentShopType { get; private set; } = "";

    private Toggle[] Tabs => [_churrosTab, _coinTab, _rubyTab];

    /// <summary>Alone on its canvas, with what the player has above it.</summary>
    public static void Open(Action<HomeShop> goThere)
    {
        if (UIManager.ShowUI<HomeShop>() is not { } shop) return;
        UIManager.CloseAllCanvasType(shop.CanvasType);
        // What offered something too dear would lie above the shelves, and so would the next offers.
        EventManager.ClearPopupEventQueue();
        UIManager.CloseEach(screen => screen is { CanvasType: UICanvasType.ON_UI, AlwaysOpen: false } and not HomeTopBar);
        // The shop lies on the very canvas that was cleared above, so it is shown again. The first
        // call was needed to learn which canvas that is.
        UIManager.ShowUI<HomeShop>();
        // Has to come after ShowUI, because OnShow hides the extras that a shelf may switch on.
        goThere(shop);
        UIManager.ShowUI<HomeTopBar>();
        UIManager.CloseUI<ContinuePopup>();
        UIManager.CloseUI<InGameGavriOvenContinue>();
    }

    public bool IsChurrosShop() => CurrentShopType == SHOPTYPE_CHURROS;

    public bool IsCoinShop() => CurrentShopType == SHOPTYPE_COIN;

    public bool IsRubyShop() => CurrentShopType == SHOPTYPE_RUBY;

    public void SetChurrosUI()
    {
        ShowShelf(SHOPTYPE_CHURROS, _churrosTab, "#ui_shop_churros_title");
        ShowFriends();
        ShowProducts(EventManager.GetChurrosShopEvents(), "Header");
    }

    public void SetCoinUI()
    {
        ShowShelf(SHOPTYPE_COIN, _coinTab, "#ui_shop_coin_title");
        ShowProducts(EventManager.GetCoinShopEvents());
    }

    public void SetRubyUI()
    {
        ShowShelf(SHOPTYPE_RUBY, _rubyTab, "#ui_shop_ruby_title");
        _bottomText.Object.IsActive = true;
        _legal.IsActive = Setting.Language == Setting.Languages.JAPAN;
        // The products are shown at once, and drawn again when the store has answered.
        AskForPrices(ShowProducts(EventManager.GetRubyShopEvents()));
    }

    /// <summary>Fetches what the server offers now. Without an answer, what is known by then is shown.</summary>
    public void ReloadShopList()
    {
        EventManager.Check(Show, Show);

        void Show()
        {
            // The answer may come after the shop was closed. The shelf is looked up now and not
            // when the question was asked, so a tab picked meanwhile counts; an empty type shows
            // nothing.
            if (!IsActive) return;
            if (IsChurrosShop()) SetChurrosUI();
            else if (IsCoinShop()) SetCoinUI();
            else if (IsRubyShop()) SetRubyUI();
        }
    }

    public override UIData GetUIData() => new ShopUIData { ShopType = CurrentShopType };

    /// <summary>
    /// Sets the name of the shelf without drawing it; the reload in OnPopUI does that.
    /// </summary>
    public override void SetUIData(UIData data) => CurrentShopType = ((ShopUIData)data).ShopType;

    protected override void OnInit()
    {
        // One subscription serves the three tabs, as OnPickTab is told which of them was picked.
        _churrosTab.Object.FindAbove<Choice>()!.Changed += OnPickTab;
        InitButtons();
    }

    protected override void OnShow()
    {
        if (SceneManager.IsIngameScene) UIManager.ShowUI<HomeTopBar>();
        // Goes with GameResume in OnClose, so both have to stay under the same condition.
        if (Game.HasInstance()) Game.Cycle.GamePause();
        HideExtras();
        _inviteEventTag.IsActive = EventManager.HasInviteEvent;
    }

    protected override void OnPopUI()
    {
        base.OnPopUI();
        ReloadShopList();
    }

    protected override void OnClose()
    {
        _products.InitScrollView([]);
        if (Game.HasInstance()) Game.Cycle.GameResume();
    }

    private void OnPickTab(Toggle tab)
    {
        SoundManager.PlayButtonGlobalDefault();
        if (tab == _churrosTab) SetChurrosUI();
        else if (tab == _coinTab) SetCoinUI();
        else SetRubyUI();
    }

    /// <summary>The shelf is empty, and has nothing around it yet.</summary>
    private void ShowShelf(string type, Toggle tab, string title)
    {
        // Has to stand before the next line, which overwrites the old type. A reload of the same
        // shelf keeps its scroll position, and a change of shelf sets it to (0, 1).
        if (CurrentShopType != type) _products.Object.Need<ScrollView>().Position = Vector2.UnitY;
        CurrentShopType = type;
        foreach (var other in Tabs) other.IsOn = other == tab;
        _titleText.Value = Localizator.ToLocalString(title);
        HideExtras();
    }

    private void HideExtras() => _bottomText.Object.IsActive = _friends.IsActive = _legal.IsActive = false;

    /// <summary>What the game's tables don't know yet can't be shown.</summary>
    private List<PBShop> ShowProducts(List<PBShop> shelf, params string[] header)
    {
        // AskForPrices and HomeShopItem take the shop row as non-null, and the latter its item
        // too, so they depend on this filter.
        var products = shelf.FindAll(product => ItemOf(product) is not null);
        _products.InitScrollView([products], header);
        return products;
    }

    /// <summary>The store may have other prices by now.</summary>
    private void AskForPrices(List<PBShop> products) => BillingUtil.GetProductInfo(
        products.Select(product => MasterData.GetShopItem(product.BillingId)!.ProductId).Where(id => id != ""),
        isSuccess =>
        {
            // The player may have gone to another shelf while the store was answering, and these
            // prices were asked for the ruby shelf.
            if (isSuccess && IsRubyShop()) _products.UpdateAllItems();
        });

    /// <summary>
    /// Null in two cases: the tables have no row for the billing id, or the row names an item they
    /// don't have.
    /// </summary>
    private static ItemData? ItemOf(PBShop product) =>
        MasterData.GetShopItem(product.BillingId) is { } row ? MasterData.GetItem(row.ItemId) : null;
}
