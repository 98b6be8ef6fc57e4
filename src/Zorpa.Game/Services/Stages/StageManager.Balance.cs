using PB.Common;
using PB.Stage;

namespace Zorpa;

// The numbers and goals that the server sets for the current stage.
public static partial class StageManager
{
    /// <summary>Null before the first stage was chosen.</summary>
    public static PBGetStageBalanceResponse? BalanceInfo { get => Current.Balance; set => Current.Balance = value; }

    /// <summary>How the challenges stand. Null until the server told it.</summary>
    public static PBExtraStageResponse? ExtraStageInfo
    {
        get => Current.Extra;
        set
        {
            Current.Extra = value;
            BeginGaugeRest();
        }
    }

    /// <summary>So long the gauge of the challenges takes nothing, after the last of its rewards.</summary>
    public static TimeSpan GaugeRest => Current.GaugeRestEnd - TimeManager.Now;

    /// <summary>A challenge has moved the gauge to that count.</summary>
    public static event Action<int>? ExtraStageGaugeMoved
    {
        add => Current.GaugeMoved += value;
        remove => Current.GaugeMoved -= value;
    }

    /// <summary>Without a second callback the player is told of a failure.</summary>
    public static void RequestStageBalanceInfo(Action? callback, Action<long>? failCallback = null)
    {
        Server.Request<PBGetStageBalanceResponse>(ServerAPI.STAGE_BALANCE, OnSuccess, failCallback);
        // Nobody was asked.
        if (!Server.IsLoginSuccess) failCallback?.Invoke(0);

        void OnSuccess(PBGetStageBalanceResponse reply)
        {
            BalanceInfo = reply;
            callback?.Invoke();
        }
    }

    /// <summary>The next challenge, if there is one.</summary>
    public static void RequestExtraStageOpen(Action? callback, Action<PBValidationResponse>? failCallback) =>
        RequestExtraStages(ServerAPI.EXTRA_STAGE_OPEN, callback, failCallback);

    public static void RequestExtraStageList(Action? callback, Action<PBValidationResponse>? failCallback) =>
        RequestExtraStages(ServerAPI.EXTRA_STAGE_LIST, callback, failCallback);

    /// <summary>The reward of the full gauge lies in the letter box then.</summary>
    public static void RequestExtraStageGaugeReward(Action? callback, Action<PBValidationResponse>? failCallback) =>
        Server.Request<PBExtraStageRewardResponse, PBValidationResponse>(ServerAPI.EXTRA_STAGE_GAUGE_REWARD, reply =>
        {
            ExtraStageInfo?.Update(reply);
            BeginGaugeRest();
            callback?.Invoke();
        }, failCallback);

    /// <summary>A challenge has ended.</summary>
    internal static void UpdateExtraStageInfo(PBGameEndResponse reply)
    {
        ExtraStageInfo?.Update(reply);
        Current.GaugeMoved?.Invoke(reply.UserExtraStageGauge);
    }

    public static int GetStageDifficulty() => BalanceInfo?.StageBalance.Difficulty ?? 0;

    public static int GetExtraStageDifficulty() => GetStageDifficulty();

    /// <summary>What the stage asks for, all slimes as one.</summary>
    public static List<PBStageGoal> GetCombineRelatedGoals() => BalanceInfo?.CombinedGoals() ?? [];

    /// <summary>The server tells only how much is left of it.</summary>
    private static void BeginGaugeRest() => Current.GaugeRestEnd = TimeManager.Now.AddMilliseconds(ExtraStageInfo?.CoolTime ?? 0);

    private static void RequestExtraStages(CipherString path, Action? callback, Action<PBValidationResponse>? failCallback) =>
        Server.Request<PBExtraStageResponse, PBValidationResponse>(
            path,
            reply =>
            {
                ExtraStageInfo = reply;
                callback?.Invoke();
            },
            failCallback);
}
