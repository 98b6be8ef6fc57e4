using System.Collections;
using PB.Common;
using PB.Enum;
using PB.Stage;

namespace Zorpa;

// How a stage begins: the server hears what comes along, and takes or sells it.
public partial class HomeEntryPopup
{
    /// <summary>So long the pressed button is seen before the stage comes.</summary>
    private const float PressTime = 1;

    private const string PressAnimName = "Pressed";

    /// <summary>The later steps of a ladder come with its first, and whoever is still learning pays nothing.</summary>
    private static bool IsFree =>
        PlayMode.Current.IsTutorial || (StageManager.GetStageType() == PBStageType.Gostop && StageManager.GetStageNum() != 1);

    private static bool HasChurros =>
        AppDirector.Player is { Wallet.Churros: > 0 } || TimeManager.IsTimeItemEnabled(RewardChecker.CHURROS_TIME);

    /// <summary>Straight into a main stage, with nothing to choose.</summary>
    /// <param name="failed">Gets the reason, for the player.</param>
    public static void Begin(int stageNo, Action<string> failed)
    {
        StageManager.SetStageInfo(stageNo);
        StageManager.RequestStageBalanceInfo(
            () => RequestStageStart(refusal => failed(Explain(refusal))),
            _ => failed(PBExtension.UnknownError));
    }

    /// <summary>Tells the server that the current stage begins, takes over what the player has left, and goes there.</summary>
    public static void RequestStageStart(Action<PBValidationResponse> failCallback) =>
        RequestStageStart([], TimeManager.NowUnixTimeMilliSeconds, failCallback);

    /// <summary>Popups of events come first, and then the player presses again.</summary>
    public override void OnClickOk()
    {
        if (_isLocked) return;
        if (!(IsMain && StageManager.GetStageNum() < 2) && EventManager.CheckEventPopup(EventPopupCheckTiming.GameReady)) return;
        base.OnClickOk();
        if (HomeDataInitializer.IsTutorialIntro) SceneManager.LoadGameScene();
        // It has a cover of its own, so nothing needs to be locked that a notice would leave so.
        else HomeButtons.CheckNotices(StageStart, stay: static () => { });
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
                VictoryEventItems =
                {
                    EventManager.GetCurrentGavriOvenRewardIds().Select(reward => new PBUsedItem { ItemId = reward.ItemId, Amount = reward.Count }),
                },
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
        UIManager.GetUI<HomeTopBar>()?.StopHeartUpdate();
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

    private void StageStart()
    {
        if (_isLocked) return;
        if (!IsFree && !HasChurros)
        {
            ShowChurrosLackPopup();
            return;
        }
        LockAllButtons();
        SoundManager.PlaySfx("ui_click_start");
        if (EventManager.IsOnGavriOven) Util.Run(StartUnlessOvenIsCold());
        else SendStageStart();
    }

    /// <summary>The shop has more of them, and leads back here.</summary>
    private void ShowChurrosLackPopup()
    {
        UIManager.PushState();
        UIManager.ShowUI<HomeShop>()?.SetChurrosUI();
        UIManager.ShowUI<HomeTopBar>();
        UIManager.Close(this);
    }

    /// <summary>When the player was promised something from it that is gone, he decides anew.</summary>
    private IEnumerator StartUnlessOvenIsCold()
    {
        var news = new Question(EventManager.Check);
        yield return news.Answer;
        if (news.IsAgreed && EventManager.IsOnGavriOven)
        {
            SendStageStart();
            yield break;
        }
        UnlockAllButtons();
        AttachEventButton();
        if (news.IsAgreed) HomeButtons.TellEnd("#ui_event_wenri_end2");
        else HomeButtons.TellFailure();
    }

    private void SendStageStart()
    {
        ShowStart();
        var (items, time) = (TakeItems(), TimeManager.NowUnixTimeMilliSeconds);
        DelayedAction(() =>
        {
            if (_isRestart && !_isFail) StageManager.Giveup(Send);
            else Send();
        }, PressTime);

        void Send() => RequestStageStart(items, time, OnFailStageStart);
    }

    /// <summary>What the stage costs flies to the button, and whoever goes there is glad.</summary>
    private void ShowStart()
    {
        (_isFail ? _restartButton : _startButton).Object.Need<Animator>().Play(PressAnimName);
        _characterHolder.Play("Start_Play");
        if (!IsFree && !TimeManager.IsTimeItemEnabled(RewardChecker.CHURROS_TIME)) UIManager.GetUI<HomeTopBar>()?.PlayChurrosMinus();
    }
}
