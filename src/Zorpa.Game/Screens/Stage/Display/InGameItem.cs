using System.Numerics;
using PB.Enum;

namespace Zorpa;

/// <summary>All items of a stage: those that the player can use, below the board, and, unseen, those that act by themselves.</summary>
[Bundleable("Ingame_UI_Item")]
public partial class InGameItem : BaseUI
{
    /// <summary>The last main stage that doesn't offer it yet.</summary>
    private static readonly Dictionary<string, int> IngameItemLockDic = new()
    {
        [ItemIDs.INGAME_HAMMER] = 6,
        [ItemIDs.INGAME_CHANGE] = 22,
        [ItemIDs.INGAME_HAMMER_BIG] = 26,
    };

    /// <summary>On which the items lie.</summary>
    [Authored] private SceneObject _desk = null!;

    [Authored] private List<InGameItemSlot> _itemSlots = [];

    private bool _isInUse;

    /// <summary>What the player has chosen for the next stage, and what a lesson or the oven adds.</summary>
    public static IEnumerable<string> TakenAlong =>
    [
        .. StageManager.SelectedOutGameItems,
        .. StageManager.SelectedTutorialGameItems,
        .. EventManager.IsOnGavriOvenStageActive ? EventManager.GetCurrentGavriOvenRewardIds().Select(reward => reward.ItemId) : [],
    ];

    /// <summary>Reads anew what the player has.</summary>
    public void Invalidate() => _itemSlots.ForEach(slot => slot.Invalidate());

    /// <summary>Only the numbers.</summary>
    public void InvalidateWithoutAnim() => _itemSlots.ForEach(slot => slot.InvalidateWithoutAnim());

    /// <summary>Also those that aren't seen.</summary>
    public List<Item> GetAllItems() => Object.FindAll<Item>(withInactive: true);

    /// <summary>Makes an item that acts by itself.</summary>
    public Item? AddOutGameItem(string itemId)
    {
        if (Make(itemId) is not { } item) return null;
        Place(item, Object);
        return item;
    }

    /// <summary>A continue brought one of these.</summary>
    public void PlayInGameItemContinue(string itemId) => FindSlot(itemId)?.PlayContinue();

    /// <summary>It is used at once. When that can't be, it stays with the player.</summary>
    public void OnBuyItem(string itemId)
    {
        Invalidate();
        FindSlot(itemId)?.Use();
    }

    /// <summary>
    /// An item is being used, and the player hears how. It alone stays bright above the darkened stage; the choice of a colour
    /// needs all the room.
    /// </summary>
    public void SetUseSlot(InGameItemSlot used)
    {
        _isInUse = true;
        UIManager.PutUIToCanvas(UICanvasType.ON_UI, Object);
        UIManager.ShowUI<ItemSpeechBalloon>()?.ShowItemDescMessage(used.GetItemId());
        _desk.IsActive = false;
        foreach (var slot in _itemSlots)
            if (slot != used || slot.Type == InGameItemType.CHANGE) slot.Hide();
    }

    /// <summary>The player knows how by now.</summary>
    public void CloseWords()
    {
        if (_isInUse) UIManager.CloseUI<ItemSpeechBalloon>();
    }

    /// <summary>Nothing is being used any more.</summary>
    public void RestoreSlot()
    {
        if (!_isInUse) return;
        CloseWords();
        _isInUse = false;
        UIManager.PutUIToCanvas(this);
        _desk.IsActive = true;
        _itemSlots.ForEach(slot => slot.Show());
        Invalidate();
    }

    /// <summary>Before the game stands still, because an item that is put back lets it go on.</summary>
    public void OnGamePause() => PutBack(item => item.OnGamePause());

    public void OnGameContinueOpen() => PutBack(item => item.OnGameContinueOpen());

    protected override void OnInit()
    {
        var free = new Queue<InGameItemSlot>(_itemSlots);
        foreach (var id in TakeItemIds().Where(IsOffered))
        {
            if (Make(id) is not { } item) continue;
            if (item.GetSkillType() != SkillInvokeType.ACTIVE) Place(item, Object);
            else if (free.TryDequeue(out var slot)) slot.SetSlot(id, item, this);
            else item.Object.Destroy();
        }
    }

    protected override void OnShow() => Invalidate();

    internal static void Place(Item item, SceneObject holder)
    {
        item.Object.SetParent(holder, keepWorld: false);
        (item.Transform.LocalScale, item.Transform.LocalPosition) = (Vector3.One, Vector3.Zero);
    }

    /// <summary>What this kind of stage offers, and what was taken along. The next stage begins without that.</summary>
    private static List<string> TakeItemIds()
    {
        List<string> ids =
        [
            .. MasterData.GetStageSlotDataList(StageManager.GetStageType(), StageSlotType.IN).Select(slot => slot.ItemId),
            .. TakenAlong,
        ];
        StageManager.SelectedOutGameItems.Clear();
        StageManager.SelectedTutorialGameItems.Clear();
        return ids.ConvertAll(ToItemId);
    }

    /// <summary>What was chosen in the shop is named by its product.</summary>
    private static string ToItemId(string id) => MasterData.GetShopItem(ItemSaleEvent.ReplaceBillingId(id))?.ItemId ?? id;

    private static bool IsOffered(string itemId) =>
        StageManager.GetStageType() != PBStageType.Main || StageManager.GetStageNum() > IngameItemLockDic.GetValueOrDefault(itemId, -1);

    private static Item? Make(string itemId)
    {
        var made = QuentaResources.Item(itemId);
        if (made?.Get<Item>() is not { } item)
        {
            made?.Destroy();
            Debug.LogError($"{itemId} can't be used in a stage; give it an Item with a skill in content/templates/gameitem.");
            return null;
        }
        item.OnInit(itemId);
        return item;
    }

    private InGameItemSlot? FindSlot(string itemId) => _itemSlots.Find(slot => slot.GetItemId() == itemId);

    private void PutBack(Action<Item> tell)
    {
        _itemSlots.ForEach(slot => slot.Tell(tell));
        RestoreSlot();
    }
}
