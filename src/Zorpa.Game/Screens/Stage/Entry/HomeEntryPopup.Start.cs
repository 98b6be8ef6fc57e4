using PB.Common;
using PB.Stage;

namespace Zorpa;

// How a stage begins: the server hears what comes along, and takes or sells it.
public partial class HomeEntryPopup
{
    /// <summary>So long the pressed button is seen before the stage comes.</summary>
    private const float PressTime = 1;

    /// <summary>What the server answers when a time item has run out, to who has no churros left, and when an offer has changed.</summary>
    private const int TimeItemOver = 1011, NoChurros = 1012, OfferChanged = 1808;

    /// <summary>Tells the server that the current stage begins, takes over what the player has left, and goes there.</summary>
    public static void RequestStageStart(Action<PBValidationResponse> failCallback) =>
        RequestStageStart([], TimeManager.NowUnixTimeMilliSeconds, failCallback);

    /// <summary>Why the stage doesn't begin, for the player.</summary>
    public static string Explain(PBValidationResponse refusal) => refusal.ErrorCode == NoChurros
        ? "#tip_churros_desc"
        : new PBFailResponse { ErrorCode = refusal.ErrorCode }.ToErrorMessage();

    public override void OnClickOk()
    {
        if (_lockStart) return;
        base.OnClickOk();
        _lockStart = true;
        SoundManager.PlaySfx("ui_click_start");
        var (items, time) = (TakeItems(), TimeManager.NowUnixTimeMilliSeconds);
        Util.DelayedAction(() =>
        {
            if (_isRestart && !_isFail) StageManager.Giveup(Send);
            else Send();
        }, PressTime);

        void Send() => RequestStageStart(items, time, OnFailStageStart);
    }

    private static void RequestStageStart(List<TakenItem> items, long time, Action<PBValidationResponse> failCallback) =>
        StageManager.SettleLastStage(() =>
        {
            var request = new PBGameStartRequest
            {
                StageNo = StageManager.GetStageNum(),
                StageType = StageManager.GetStageType(),
                EventNo = StageManager.GetStageEventNo(),
                AchievementSeq = StageManager.GetAchievementSeq(),
                TimeStamp = time,
                OutGameItem = { items.Where(item => item.BillingId is null).Select(item => item.UsedId) },
                OutGameProduct = { items.Select(item => item.BillingId).OfType<string>() },
            };
            Server.Report<PBGameStartResponse, PBValidationResponse>(
                ServerAPI.GAME_START, request, reply => OnResponseStageStart(reply, items), (refusal, sendAgain) =>
                {
                    if (refusal.ErrorCode != 0) failCallback(refusal);
                    else AskToSendAgain(sendAgain);
                });
        });

    /// <summary>Nobody knows whether it has begun and is paid for. Only the same request can't cost anything twice.</summary>
    private static void AskToSendAgain(Action sendAgain) =>
        Dialogue.ShowAboveCovers<ImagePopup>(Dialogue.TryAgain(PBExtension.ConnectFail), sendAgain, AppDirector.GotoLogin);

    private static void OnResponseStageStart(PBGameStartResponse reply, List<TakenItem> items)
    {
        foreach (var item in reply.UserItems) AppDirector.Player!.SetItems(item.ItemId, item.Amount);
        ApplyOutGameItems(items);
        if (SceneManager.IsIngameScene)
        {
            StageManager.SetNextStageTypeEventDataOnInGameStart();
            Game.OnCloseGameScene();
        }
        SceneManager.LoadGameScene();
    }

    /// <summary>They belong to the stage now, and what was bought is paid for.</summary>
    private static void ApplyOutGameItems(List<TakenItem> items)
    {
        foreach (var item in items) CountStorage.AddUseItemCount(item.UsedId, 1);
        StageManager.SelectedOutGameItems = [.. items.Select(item => item.ItemId).Reverse()];
        AppDirector.Player!.Wallet.ResetToBePayProducts();
    }

    /// <summary>The stage before is over all the same. Everything chosen is still there.</summary>
    private void OnFailStageStart(PBValidationResponse refusal)
    {
        _lockStart = false;
        _isFail |= _isRestart;
        ShowButtons();
        Invalidate_OutGameItem();
        switch (refusal.ErrorCode)
        {
            case TimeItemOver:
                Dialogue.Show<BaseDialogue>(Dialogue.Message("#item_time_over1"));
                break;
            case OfferChanged:
                Dialogue.Show<BaseDialogue>(Dialogue.Notice("#warning_data_error"), LookAgain);
                break;
            default:
                Dialogue.Show<ImagePopup>(Dialogue.BadNews(Explain(refusal)));
                break;
        }
    }

    /// <summary>Away from home there is nothing to come back to.</summary>
    private static void LookAgain()
    {
        if (SceneManager.IsIngameScene) SceneManager.LoadHomeScene(LoadingManager.LoadingFlag.DEFAULT);
        else UpdateOutGameProductDataInfo(() => UIManager.ShowUIByName<HomeEntryPopup>(StageManager.Kind.EntryPopup));
    }
}
