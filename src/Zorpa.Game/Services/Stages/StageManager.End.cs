using PB.Common;
using PB.Stage;

namespace Zorpa;

// How a stage ended, for the server. The device keeps the report until there is an answer, so that no win goes with the connection.
public static partial class StageManager
{
    /// <summary>The server hasn't answered yet how the stage ended.</summary>
    public static bool IsResponseWaiting { get => Current.IsResponseWaiting; private set => Current.IsResponseWaiting = value; }

    public static void WinCurrent(Action? callback = null) => End(PBGameEndRequest.Won, callback);

    public static void LoseCurrent() => End(PBGameEndRequest.Lost, null);

    public static void Giveup(Action? callback) => End(PBGameEndRequest.GivenUp, callback);

    /// <summary>
    /// Before another stage begins: with its start the server forgets the one before, so it first has to hear how that ended.
    /// Calls then. Without an answer to a win the way leads to the title.
    /// </summary>
    public static void SettleLastStage(Action callback)
    {
        var isUnderWay = Server.IsUnderWay(ServerAPI.GAME_END);
        // A question whether to try again can go with its scene, and nobody would answer it any more.
        if (!isUnderWay) GiveUpWaiting();
        var (no, type, eventNo, seq) = (GetStageNum(), GetStageType(), GetStageEventNo(), GetAchievementSeq());
        Current.EndCallback += () =>
        {
            // A win that is heard only now leads to its next stage, but the player has chosen already.
            SetStageInfo(no, type, eventNo, seq);
            callback();
        };
        if (isUnderWay) Server.Cover(ServerAPI.GAME_END);
        else if (Server.IsLoginSuccess && LoadRequest() is { } left && left.CountsWhenLeft()) Report(left);
        else EndWaiting();
    }

    /// <summary>A stage ends once: whoever ends it again hears of the first report's answer.</summary>
    private static void End(int status, Action? callback)
    {
        Current.EndCallback += callback;
        if (IsResponseWaiting)
        {
            if (callback is not null) Server.Cover(ServerAPI.GAME_END);
            return;
        }
        if (Current.IsOver)
        {
            EndWaiting();
            return;
        }
        Current.IsOver = true;
        RewardStorage.ClearReward();
        StopTimer();
        if (!Server.IsLoginSuccess)
        {
            EndWaiting();
            return;
        }
        var request = DescribeEnd(status);
        Keep(request);
        CountStorage.ClearOnStage(GetStageNum(), GetStageType());
        Report(request);
    }

    /// <summary>The player sees the stage out, unless somebody waits for the answer.</summary>
    private static void Report(PBGameEndRequest request)
    {
        IsResponseWaiting = true;
        Server.Report<PBGameEndResponse>(
            ServerAPI.GAME_END, request, reply => OnEnded(request, reply), (code, sendAgain) => OnFailed(request, code, sendAgain),
            isQuiet: Current.EndCallback is null);
    }

    private static void OnEnded(PBGameEndRequest request, PBGameEndResponse reply)
    {
        try
        {
            ClearEndRequest();
            Apply(request, reply);
        }
        finally
        {
            EndWaiting();
        }
    }

    private static void OnFailed(PBGameEndRequest request, long code, Action sendAgain)
    {
        if (code == Server.Http.Unauthorized) GiveUpWaiting();
        else if (!Dialogue.ShowAboveCovers<ImagePopup>(Explain(code), Retry, Leave).Exists()) Leave();

        // When the server has heard of it meanwhile, the answer counts no more: another stage may have begun.
        void Retry()
        {
            if (IsResponseWaiting) sendAgain();
        }

        void Leave()
        {
            if (!IsResponseWaiting) return;
            if (request.Status != PBGameEndRequest.Won)
            {
                EndWaiting();
                return;
            }
            GiveUpWaiting();
            AppDirector.GotoLogin();
        }
    }

    private static DialogueHash? Explain(long code) => Dialogue.Table(
        "dscription", code == 0 ? PBExtension.ConnectFail : new PBFailResponse { ErrorCode = (int)code }.ToErrorMessage(),
        "imageType", "Sad",
        "okButtonText", Localizator.ToLocalString("#ui_entry_again"));

    private static void EndWaiting()
    {
        var callback = Current.EndCallback;
        (IsResponseWaiting, Current.EndCallback) = (false, null);
        callback?.Invoke();
    }

    /// <summary>The player went elsewhere. From the title, a report without an answer is sent again.</summary>
    private static void GiveUpWaiting() => (IsResponseWaiting, Current.EndCallback) = (false, null);
}
