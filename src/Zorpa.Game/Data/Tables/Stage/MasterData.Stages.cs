using PB.Enum;

namespace Zorpa;

public static partial class MasterData
{
    /// <summary>In the order in which they are shown.</summary>
    public static IReadOnlyList<StageSlotData> GetStageSlotDataList(PBStageType stageType, StageSlotType slotType) =>
        [.. Tables.StageSlotData.FindAll(slot => slot.StageType == stageType && slot.SlotType == slotType).OrderBy(slot => slot.Order)];

    public static StageSlotData? GetSlotItem(PBStageType stageType, StageSlotType slotType, string itemId) =>
        GetStageSlotDataList(stageType, slotType).FirstOrDefault(slot => slot.ItemId == itemId);

    /// <summary>Whether an item is used before or during a stage.</summary>
    public static StageSlotType GetStageSlotType(string itemId) =>
        Tables.StageSlotData.GetAllData().FirstOrDefault(slot => slot.ItemId == itemId)?.SlotType ?? StageSlotType.NONE;

    public static EpisodeData? GetEpisode(int no) =>
        Tables.EpisodeData.GetAllData().FirstOrDefault(episode => episode.StageEpisodeNo == no);

    public static EpisodeData? GetEpisode(int no, PBStageType stageType) =>
        Tables.EpisodeData.GetAllData().FirstOrDefault(episode => episode.StageEpisodeNo == no && episode.StageType == stageType);

    /// <summary>The coins for each bubble of a kind that is left when a stage is cleared.</summary>
    public static int GetClearBonusCoinOfBubbleType(BubbleType type) =>
        GetClearBonusCoinOfBubbleType(type.ToString().ToLowerInvariant());

    public static int GetClearBonusCoinOfBubbleType(string type) =>
        Tables.ClearBonusCoin.GetAllData().FirstOrDefault(bonus => bonus.Type == type)?.CoinCount ?? 0;

    /// <param name="stageType">"main" or "extra".</param>
    public static int GetClearBonusCoinOfDifficulty(string stageType, int difficulty) =>
        Tables.ClearBonusDifficulty.GetAllData()
            .FirstOrDefault(bonus => bonus.StageType == stageType && bonus.Difficulty == difficulty)?.CoinCount ?? 0;

    public static ExtraStageRewardData? GetExtraStageReward(int no) => Tables.ExtraStageReward.GetData(no);

    public static int GetTotalExtraStageRewardGauge() => Tables.ExtraStageReward.GetAllData().Sum(step => step.Gauge);

    /// <summary>What the running stage offers for going on; null when it is lost.</summary>
    public static ContinueItemData? GetContinueItem()
    {
        var (type, count, mode) = (StageManager.GetStageType(), StageManager.GetContinueCount(), Game.GameMode.ToString());
        return Tables.Continue.GetAllData().FirstOrDefault(item =>
            item.StageType == type && item.FailCount == count && item.GameMode.Equals(mode, StringComparison.OrdinalIgnoreCase));
    }
}
