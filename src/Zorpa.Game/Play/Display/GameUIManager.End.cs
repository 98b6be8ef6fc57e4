using PB.Enum;
using static Zorpa.LoadingManager;

namespace Zorpa;

// How a stage ends for the player.
public partial class GameUIManager : IGameEventListener
{
    /// <summary>Seconds between a loss and what it leads to.</summary>
    private const float LoseTime = 2;

    public virtual void OnGameWin()
    {
        RemoveUIAtGameEnd();
        if (IsTutorialStage()) return;
        UIManager.ShowUI<StageClear>();
        SoundManager.PlaySfx("vc_ui_clear");
    }

    public virtual void OnGameLose()
    {
        RemoveUIAtGameEnd();
        SoundManager.PlaySfx("stage_fail");
        Util.DelayedAction(StageManager.GetStageType() == PBStageType.Gostop ? LeaveLadder : OfferRestart, LoseTime);
    }

    public virtual void OnGameForceLose()
    {
        RemoveUIAtGameEnd();
        Util.DelayedAction(OfferRestart, LoseTime);
    }

    /// <summary>Whatever the player still had open of the screens that belong to the town.</summary>
    internal static void RemoveUIAtGameEnd() => UIManager.CloseEach(static screen => screen.LeavesAtStageEnd);

    private static void OfferRestart()
    {
        SoundManager.PlaySfx("stage_fail_popup");
        HomeBaseEntryPopup.UpdateOutGameProductDataInfo(ShowEntryPopup);
    }

    private static void ShowEntryPopup()
    {
        if (!StageManager.IsChallengeMode)
        {
            UIManager.ShowUI<HomeEntryPopup>()?.SetRestart(isFail: true);
            return;
        }
        UIManager.PushState();
        UIManager.ShowUI<HomeChallengeEntryPopup>()?.SetRestart(isFail: true);
        UIManager.ShowUI<HomeChallengeRewardGauge>()?.SetAnimationRewardGauge(StageManager.ExtraStageInfo?.UserGaugeCount ?? 0);
    }

    private static void LeaveLadder()
    {
        GoStopInformation.FailCurrent();
        var next = GoStopInformation.IsCurrentEventOver ? PrepareUIState.GO_STOP_EVENT_END_POPUP_FAIL : PrepareUIState.GO_STOP_EVENT_POPUP;
        SceneManager.LoadHomeScene(LoadingFlag.OPENUI, Table(LoadingHash.LOADING_TABLE_KEY_OPEN_UI, next));
    }
}
