using System.Numerics;

namespace Zorpa;

/// <summary>The items of a stage: those taken along, which act before the first shot, and those on the bar below the board.</summary>
public partial class IngameItemManager : BaseActor, IGameEventListener
{
    /// <summary>Seconds between two things that come onto the board.</summary>
    private const float BoostInterval = 0.1f;

    private readonly List<Item> _items = [];
    private readonly List<IAddItemActor> _addItemActors = [];
    private Item? _currentItem;
    private SceneObject? _itemDimmed;
    private bool _isUsable;
    private bool _gavriOvenCompleted;

    /// <summary>The stage was started with bread from Gavri's oven.</summary>
    public bool IsGavriOvenStart => GavriOvenStartStep > 0;

    /// <summary>For so many wins in a row the oven has baked.</summary>
    public int GavriOvenStartStep { get; internal set; }

    /// <summary>What the oven has baked, by its item, and where that hangs in the air until it flies onto the board.</summary>
    internal Dictionary<string, Vector3> Bread { get; } = [];

    /// <summary>Whoever doesn't win the stage loses the bread of the next one.</summary>
    public bool IsGavriOvenAtStake => EventManager.IsOnGavriOven && IsGavriOvenStart;

    /// <summary>What the oven brings is still being shown.</summary>
    public bool WaitPauseButton => EventManager.IsOnGavriOvenStageActive && !_gavriOvenCompleted;

    /// <summary>An item does its work. The game can't be paused now, just as while a skill acts.</summary>
    public bool IsActing => _items.Exists(item => item.IsActing);

    /// <summary>A shot is awaited, and an item or a skill can take its place: one of them.</summary>
    public bool IsUsable => _isUsable && Game.Cycle.IsGameStatePlay() && !Game.Cycle.IsWaiting();

    /// <summary>The item acts now.</summary>
    public void UseItem(Item item)
    {
        _currentItem = item;
        Game.Cycle.StartSkillCycle(item);
    }

    public Item? GetItem(string itemId) => _items.Find(item => item.GetId() == itemId);

    public Item? GetItem(InGameItemType type) => _items.Find(item => item.GetSkillType() == SkillInvokeType.ACTIVE && item.InGameItemType == type);

    public void ShowDimmed() => _itemDimmed?.IsActive = true;

    /// <summary>The light comes back softly.</summary>
    public void HideDimmed()
    {
        if (_itemDimmed.Exists()) UIManager.FadeAway(_itemDimmed);
    }

    /// <summary>A continue was sold with it. It comes onto the board before the next shot.</summary>
    public void AddOutGameItemOnContinue(string itemId)
    {
        Game.Tell(ChoiceType.Gift, itemId);
        if (UIManager.GetUI<InGameItem>()?.AddOutGameItem(itemId) is not { } item) return;
        item.OnGameStart();
        _items.Add(item);
    }

    public void OnGameWin() => End(item => item.OnGameWin());

    public void OnGameLose() => End(item => item.OnGameLose());

    /// <summary>A boss has won, and waits for nobody.</summary>
    public void OnGameForceLoseImmediately() => OnGameLose();

    private void End(Action<Item> tell)
    {
        _items.ForEach(tell);
        UIManager.CloseUI<InGameItem>();
    }
}
