using System.Numerics;
using PB.Enum;
using PB.Item;

namespace Zorpa;

/// <summary>What the popups before a stage have in common: a row of things to take along.</summary>
public abstract class HomeBaseEntryPopup : BaseUI
{
    private const int ITEM_MIN_NUMBER = 5;

    [Authored] private ObjectTemplate _itemSlot = null!;
    [Authored] private ScrollView _itemRow = null!;
    [Authored] private Text _description = null!;

    /// <summary>In the bag, to be used.</summary>
    private readonly List<string> _selectedItems = [];

    /// <summary>To be paid for with the start.</summary>
    private readonly List<string> _toBuySelectedItems = [];

    private readonly List<OutGameItemSlot> _outGameItemSlots = [];

    /// <summary>As the server described them last, for all of these popups.</summary>
    public static List<PBOutgameProductInfo> OutGameProductInfo
    {
        get => Host.Current.Service<Products>().List;
        internal set => Host.Current.Service<Products>().List = value;
    }

    /// <summary>Asks what can be taken into the current stage, then calls, also when nobody has answered.</summary>
    public static void UpdateOutGameProductDataInfo(Action? callback)
    {
        if (!Server.IsLoginSuccess)
        {
            callback?.Invoke();
            return;
        }
        Server.Request<PBOutgameProductResponse>(
            ServerAPI.OUTGAME_ITEM_INFO,
            reply =>
            {
                OutGameProductInfo = reply.Slots(AppDirector.Player!.GetGoodCount, TimeManager.IsTimeItemEnabled);
                callback?.Invoke();
            },
            _ => callback?.Invoke(),
            $"stageType={StageManager.GetStageType().ToPath()}");
    }

    public void AddSelectedItem(string itemId) => _selectedItems.Add(itemId);

    public void RemoveSelectedItem(string itemId) => _selectedItems.Remove(itemId);

    public bool ItemSelected(string itemId) => _selectedItems.Contains(itemId);

    public void AddBuySelectedItem(string itemId) => _toBuySelectedItems.Add(itemId);

    public void RemoveBuySelectedItem(string itemId) => _toBuySelectedItems.Remove(itemId);

    public bool ItemBuySelected(string itemId) => _toBuySelectedItems.Contains(itemId);

    /// <summary>Whether the player can choose anything now.</summary>
    public virtual bool IsItemTouchable() => true;

    public void OnSelectLock() => Describe("#ui_item_locked");

    /// <summary>Empty when the player has put something back.</summary>
    public void OnSelectItem(string itemId) => Describe(itemId == "" ? "#ui_item_default" : $"#{itemId}_desc");

    /// <summary>Makes the row anew, with what is still chosen.</summary>
    protected void Invalidate_OutGameItem()
    {
        Describe(OutGameProductInfo is [] ? "#ui_item_donothave" : "#ui_item_default");
        SetItems(OutGameProductInfo);
    }

    /// <summary>What was chosen can be more than the player has now, after a visit to the shop.</summary>
    protected void CheckCanBuyOutGameItem()
    {
        if (AppDirector.Player?.Wallet is not { } wallet || wallet is { Coins: >= 0, Rubies: >= 0 }) return;
        wallet.ResetToBePayProducts();
        _toBuySelectedItems.Clear();
        Invalidate_OutGameItem();
    }

    /// <summary>What is chosen now, in the order of the row, and won't change any more.</summary>
    private protected List<TakenItem> TakeItems()
    {
        foreach (var slot in _outGameItemSlots) slot.StopTimer();
        return [.. _outGameItemSlots.Select(slot => slot.Taken).OfType<TakenItem>()];
    }

    /// <summary>For each stage the player chooses anew.</summary>
    protected void ClearSelectedItems()
    {
        _selectedItems.Clear();
        _toBuySelectedItems.Clear();
    }

    private void SetItems(List<PBOutgameProductInfo> itemList)
    {
        foreach (var slot in _outGameItemSlots) slot.Object.DestroyNow();
        _outGameItemSlots.Clear();
        for (var i = 0; i < Math.Max(ITEM_MIN_NUMBER, itemList.Count); i++)
        {
            var slot = _itemSlot.Instantiate(_itemRow.Content.Object).Need<OutGameItemSlot>();
            LocalizeHelper.Localize(slot.Object);
            slot.SetSlot(itemList.ElementAtOrDefault(i), this);
            _outGameItemSlots.Add(slot);
        }
        _itemRow.Position = Vector2.Zero;
    }

    private void Describe(string key) => _description.Value = Localizator.ToLocalString(key);

    private sealed class Products
    {
        public List<PBOutgameProductInfo> List { get; set; } = [];
    }
}
