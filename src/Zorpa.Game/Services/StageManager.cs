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

    /// <summary>The stage as addresses name it: MAIN/12.</summary>
    public static string GetStageApi() => $"{GetStageType().ToPath()}/{GetStageNum()}";

    /// <summary>The numbers and goals of the stage that is played. Null before one was chosen.</summary>
    public static PBGetStageBalanceResponse? BalanceInfo { get => Current.Balance; set => Current.Balance = value; }

    /// <summary>The map of the stage that is played; null when there is none.</summary>
    [Later("asking the server, and the copy on the device")]
    public static void RequestMapRawData(Action<QuentaStage?> callback) { }

    /// <summary>1 for the first continue of a stage.</summary>
    public static int GetContinueCount() => 1;

    /// <summary>Settles a stage that was left open when the game ended, then calls.</summary>
    public static void LazyGiveup(Action? callback) => callback?.Invoke();

    private sealed class Stage
    {
        public int No { get; set; }
        public PBStageType Type { get; set; }
        public PBGetStageBalanceResponse? Balance { get; set; }
    }
}
