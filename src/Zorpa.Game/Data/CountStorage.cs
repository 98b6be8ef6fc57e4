using PB.Enum;
using PB.Stage;

namespace Zorpa;

/// <summary>
/// Items used in stages that the server hasn't settled yet. Until then the player's inventory still holds them.
/// </summary>
public static partial class CountStorage
{
    private static Uses Current => Host.Current.Service<Uses>();

    private static OrderedDictionary<ItemUseKey, int> Counts => Current.Counts;

    /// <summary>In the stage that is played.</summary>
    public static void AddUseItemCount(string itemId, int value) =>
        Counts.AddOrPlus(new ItemUseKey(StageManager.GetStageType(), itemId, StageManager.GetStageNum()), value);

    /// <summary>In all stages.</summary>
    public static int Get(string itemId)
    {
        var sum = 0;
        foreach (var (key, count) in Counts)
            if (key.ItemId == itemId) sum += count;
        return sum;
    }

    public static List<PBUsedItem> GetStageUsedItems(PBStageType stageType, int stageNo) =>
    [
        .. Counts.Where(use => use.Key.IsIn(stageType, stageNo))
            .Select(use => new PBUsedItem { ItemId = use.Key.ItemId, Amount = use.Value }),
    ];

    /// <summary>
    /// A stage is over: what was used in it leaves the inventory. Items taken into it left already when it started.
    /// </summary>
    public static void ClearOnStage(int stageNo, PBStageType stageType)
    {
        foreach (var (key, count) in Counts.Where(use => use.Key.IsIn(stageType, stageNo)).ToArray())
        {
            if (MasterData.GetStageSlotType(key.ItemId) == StageSlotType.IN) Deduct(key, count);
            Counts.Remove(key);
        }
    }

    /// <summary>The player signs out.</summary>
    public static void Clear() => DeductAll(Counts);

    private static void DeductAll(OrderedDictionary<ItemUseKey, int> counts)
    {
        foreach (var (key, count) in counts) Deduct(key, count);
        counts.Clear();
    }

    private static void Deduct(ItemUseKey key, int count) => AppDirector.Player?.Inventory.UseItem(key.ItemId, count);

    public sealed record ItemUseKey(PBStageType StageType, string ItemId, int StageNum)
    {
        internal bool IsIn(PBStageType stageType, int stageNo) => StageType == stageType && StageNum == stageNo;
    }

    private sealed class Uses
    {
        public OrderedDictionary<ItemUseKey, int> Counts { get; } = [];

        /// <summary>From the file of an older game.</summary>
        public OrderedDictionary<ItemUseKey, int> OldCounts { get; } = [];
    }
}
