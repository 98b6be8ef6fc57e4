using PB.Enum;
using PB.Stage;

namespace Zorpa;

/// <summary>Knows which stage is played, or comes next.</summary>
[Later("everything between choosing a stage and its result")]
public static class StageManager
{
    private static Stage Current => Host.Current.Service<Stage>();

    public static void SetStageInfo(int stageNo, PBStageType type = PBStageType.Main) => (Current.No, Current.Type) = (stageNo, type);

    public static int GetStageNum() => Current.No;

    public static PBStageType GetStageType() => Current.Type;

    /// <summary>0 for stages that belong to no event.</summary>
    public static int GetStageEventNo() => 0;

    /// <summary>The step of a ladder of stages.</summary>
    public static int GetAchievementSeq() => 0;

    /// <summary>The stage as addresses name it: MAIN/12.</summary>
    public static string GetStageApi() => $"{GetStageType().ToPath()}/{GetStageNum()}";

    /// <summary>The numbers and goals of the stage that is played. Null before one was chosen.</summary>
    public static PBGetStageBalanceResponse? BalanceInfo { get => Current.Balance; set => Current.Balance = value; }

    /// <summary>The map of the stage that is played; null when there is none.</summary>
    [Later("asking the server, and the copy on the device")]
    public static void RequestMapRawData(Action<QuentaStage?> callback) { }

    /// <summary>1 for the first continue of a stage.</summary>
    public static int GetContinueCount() => 1;

    /// <summary>One more was bought.</summary>
    public static void AddContinueCount() { }

    public static void ClearContinueCount() { }

    /// <summary>A challenge, beside the main stages.</summary>
    public static bool IsChallengeMode => GetStageType() == PBStageType.Extra;

    /// <summary>How the player's challenges stand; null before the server told.</summary>
    [Later("asking")]
    public static PBExtraStageResponse? ExtraStageInfo { get; }

    public static bool IsClearedAllNormalStage => false;

    /// <summary>The server hasn't answered yet how the stage ended.</summary>
    public static bool IsResponseWaiting { get; }

    /// <summary>What the stage asks for, all slimes as one.</summary>
    public static List<PBStageGoal> GetCombineRelatedGoals() => [.. BalanceInfo?.StageGoalList ?? []];

    public static int GetStageDifficulty() => BalanceInfo!.StageBalance.Difficulty;

    public static int GetExtraStageDifficulty() => GetStageDifficulty();

    /// <summary>Fetches the numbers of the current stage.</summary>
    public static void RequestStageBalanceInfo(Action? callback, Action<long>? failCallback = null) { }

    /// <summary>Begins to measure how long the stage is played.</summary>
    public static void StartNew() { }

    public static void StartTimer() { }

    public static void StopTimer() { }

    /// <summary>After a win, the next stage of a series becomes the current one.</summary>
    public static void SetNextType() { }

    public static void ResetPreviousStageInfo() { }

    public static void WinCurrent(Action? callback = null) { }

    public static void LoseCurrent() { }

    public static void Giveup(Action? callback) => callback?.Invoke();

    /// <summary>Keeps on the device how the stage stands, in case it never ends.</summary>
    public static void SaveEndRequest() { }

    /// <summary>Settles a stage that was left open when the game ended, then calls.</summary>
    public static void LazyGiveup(Action? callback) => callback?.Invoke();

    private sealed class Stage
    {
        public int No { get; set; }
        public PBStageType Type { get; set; }
        public PBGetStageBalanceResponse? Balance { get; set; }
    }
}
