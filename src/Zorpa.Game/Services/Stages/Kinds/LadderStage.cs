using PB.Enum;
using PB.Event;
using PB.Stage;

namespace Zorpa;

/// <summary>
/// A step of a ladder. Whoever wins it climbs on for more, or stops with what was won so far. Whoever loses or leaves it falls
/// off, and all is lost.
/// </summary>
internal sealed class LadderStage : StageKind
{
    private static int EventNo => GoStopInformation.CurrentGoStopEvent?.EventMaster?.EventNo ?? 0;

    public override AdjustService.Events? BeginEvent => AdjustService.Events.EVENT_STAGE_GOSTOP;

    public override bool CanRestart => false;

    public override bool HasBonus => false;

    public override bool IsEventOver => GoStopInformation.IsCurrentEventOver;

    public override int? EventOverCode => 3001;

    public override int EarnedCoins => GoStopInformation.GetAccumulatedCoin();

    public override StageWays Ways => StageManager.GetAchievementSeq() == GoStopInformation.GetMaxSeq()
        ? new StageWays { Complete = "#ui_event_btn_complete" }
        : new StageWays { Stop = true, Prize = IsEventOver ? null : GoStopInformation.GetNextStageData()?.ItemCount };

    public override void OnLost(PBGameEndResponse reply) => UserAchievement.ClearAllGoStopUserContent();

    public override void ChooseNext()
    {
        if (GoStopInformation.GetNextStageData() is { } next)
            StageManager.SetStageInfo(next.StageNo, PBStageType.Gostop, EventNo, next.Seq);
    }

    public override void BeginNext() => GoStopInformation.CurrentGoStopStage = GoStopInformation.GetNextStageData();

    public override void AskToLose(Action lose) =>
        Dialogue.Show<ImagePopup>(Dialogue.Picture("Wenri", "#ui_event_msg_failstopcheck"), lose);

    public override bool AskToLeave(BaseUI pause)
    {
        Dialogue.ShowAboveCovers<ImagePopup>(Dialogue.Picture("Wenri", "#ui_event_msg_giveup"), () => Leave(pause));
        return true;
    }

    public override void GoHome() => GoHome(PrepareUIState.GO_STOP_EVENT_POPUP);

    public override void GoHomeAfterLoss()
    {
        GoStopInformation.FailCurrent();
        if (IsEventOver) GoHome(PrepareUIState.GO_STOP_EVENT_END_POPUP_FAIL);
        else GoHome();
    }

    public override void GoHomeAfterEvent() => GoHome(PrepareUIState.GO_STOP_EVENT_END_POPUP);

    /// <summary>While there are steps left, the player is asked whether that is really enough.</summary>
    public override void GoHomeAfterWin()
    {
        RewardStorage.ClearReward();
        if (GoStopInformation.IsGoStopAllCleared()) TakePrize(GoHome);
        else if (IsEventOver) TakePrize(() => GoHome(PrepareUIState.GO_STOP_EVENT_END_POPUP));
        else
            Dialogue.Show<ImagePopup>(Dialogue.Picture("Wenri", "#ui_event_msg_stopcheck"), () => TakePrize(Stop));
    }

    private void Leave(BaseUI pause)
    {
        Host.Current.Clock.Scale = 1;
        // Only hidden, it still halts the stage: whatever was under way there decides nothing any more.
        pause.Object.IsActive = false;
        UIManager.RenewDimmed();
        StageManager.Giveup(() =>
        {
            GoStopInformation.FailCurrent();
            if (IsEventOver) GoHome(PrepareUIState.GO_STOP_EVENT_END_POPUP_FAIL);
            else SceneManager.LoadHomeScene(LoadingManager.LoadingFlag.DEFAULT);
        });
    }

    private void Stop()
    {
        if (UserAchievement.GetUserGoStopAchievementByEventNo(EventNo) is { } record)
            record.UserStatus = PBUserAchievementStatus.Stop;
        GoStopInformation.ClearState[EventNo] = GoStopStageState.STOP;
        GoHome();
    }

    /// <summary>
    /// For the step that was begun last, because the next one may be the current stage already. The server tells the player when
    /// this fails, and the buttons still work.
    /// </summary>
    private static void TakePrize(Action callback) => Server.Request<PBUserAchievementEventReward>(
        ServerAPI.REWARD_GOSTOP(EventNo, GoStopInformation.CurrentGoStopStage?.Seq ?? 0), _ => callback());
}
