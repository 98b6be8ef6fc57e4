using PB.Enum;
using PB.Event;

namespace Zorpa;

// Gavri's oven: who wins main stages in a row begins the next one with more and more bread.
public static partial class EventManager
{
    /// <summary>Before that there is enough to learn.</summary>
    internal const int FirstStageWithOven = 3;

    /// <summary>Gavri's oven rewards wins in a row.</summary>
    public static bool IsOnGavriOven => Oven is not null;

    /// <summary>-1 while the oven is cold.</summary>
    public static int GavriOvenEventNo => Oven?.EventMaster?.EventNo ?? -1;

    /// <summary>How long it stays hot.</summary>
    public static TimeSpan GavriOvenRemainTime => Oven?.EventMaster?.TimeLeft(TimeManager.Now) ?? default;

    /// <summary>The stage that is played or comes next was begun with bread, or would be.</summary>
    public static bool IsOnGavriOvenStageActive => StageManager.GetStageType() == PBStageType.Main
        && StageManager.GetStageNum() >= FirstStageWithOven && CurrentGavriOvenStep > 0 && !StageManager.IsClearedAllNormalStage;

    /// <summary>The player's wins in a row. Those from before the oven was cold don't count.</summary>
    public static int CurrentGavriOvenStep => InvalidateUserVictoryEvent() ? Current.WinsInRow!.SuccessiveWinCount : 0;

    /// <summary>The server has counted wins in a row for this player.</summary>
    public static bool HasVictoryEvent => Current.WinsInRow is not null;

    private static PBVictoryEventMaster? Oven => EventInfo?.VictoryEvent?.Event.FirstOrDefault();

    /// <summary>What a win adds, the first one counted as 1. Null for a longer run than the oven has bread for.</summary>
    public static PBVictoryEventReward? GetGavriOvenReward(int step) => Oven?.RewardOf(step);

    /// <summary>All that so many wins bring, the first one first.</summary>
    public static List<PBVictoryEventReward> GetGavriOvenRewardIds(int step) => [.. Oven?.RewardsUpTo(step) ?? []];

    public static List<PBVictoryEventReward> GetCurrentGavriOvenRewardIds() => GetGavriOvenRewardIds(CurrentGavriOvenStep);

    /// <summary>Whoever has won nothing yet begins at 0.</summary>
    public static void InitializeGavriOvenEvent()
    {
        if (IsOnGavriOven) Current.WinsInRow ??= new PBUserVictoryEvent();
    }

    /// <summary>Takes over what the server has counted, unless that was for another oven.</summary>
    public static void UpdateGavriOvenEventUserData(PBUserVictoryEvent? record)
    {
        if (Oven?.Accepts(record) is true) Current.WinsInRow = record;
    }

    public static void UpdateGavriOvenEventUserWinCount(int count)
    {
        if (IsOnGavriOven) Current.WinsInRow?.SuccessiveWinCount = count;
    }

    /// <summary>False while there is nothing to count.</summary>
    private static bool InvalidateUserVictoryEvent()
    {
        if (!IsOnGavriOven || Current.WinsInRow is not { } run) return false;
        run.ContinueIn(GavriOvenEventNo);
        return true;
    }
}
