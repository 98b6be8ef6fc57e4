using PB.Enum;
using static Zorpa.LoadingManager;

namespace Zorpa;

/// <summary>Out of the stage: begin it again, or go home.</summary>
public partial class InGamePause
{
    private static bool IsLadder => StageManager.GetStageType() == PBStageType.Gostop;

    /// <summary>Gavri's bread would be lost, so he asks first.</summary>
    private static bool IsOvenAtStake => EventManager.IsOnGavriOven && Game.IngameItem.IsGavriOvenStart;

    public void OnClickRestart()
    {
        if (IsOvenAtStake) UIManager.ShowUI<InGameGavriOvenRestart>()?.ShowPopup(isTown: false, Restart);
        else Restart();
    }

    public void OnClickMyTown()
    {
        SoundManager.PlayButtonGlobalDefault();
        if (IsLadder) AskToLeaveLadder();
        else if (IsOvenAtStake) UIManager.ShowUI<InGameGavriOvenRestart>()?.ShowPopup(isTown: true, null);
        else UIManager.ShowUI<InGameEndPopup>();
    }

    /// <summary>The phase waits on: whoever closes the next popup without starting comes back here.</summary>
    private void Restart()
    {
        SoundManager.PlayButtonGlobalDefault();
        Host.Clock.Scale = 1;
        UIManager.PushState();
        // Time runs for the next popup, and the announcement of the stage would play on above it.
        UIManager.CloseUI<InGameMissionUI>();
        Object.IsActive = false;
        if (!StageManager.IsChallengeMode && EventManager.IsOnGavriOvenStageActive) EventManager.UpdateGavriOvenEventUserWinCount(0);
        HomeBaseEntryPopup.UpdateOutGameProductDataInfo(StageManager.IsChallengeMode ? OpenChallengeEntry : OpenEntry);
    }

    private static void OpenEntry() => UIManager.ShowUI<HomeEntryPopup>()?.SetRestart(isFail: false);

    private static void OpenChallengeEntry()
    {
        UIManager.ShowUI<HomeChallengeEntryPopup>()?.SetRestart(isFail: false);
        UIManager.ShowUI<HomeChallengeRewardGauge>()?.SetAnimationRewardGauge(StageManager.ExtraStageInfo?.UserGaugeCount ?? 0);
    }

    private void AskToLeaveLadder() =>
        Dialogue.ShowAboveCovers<ImagePopup>(Dialogue.Picture("Wenri", "#ui_event_msg_giveup"), LeaveLadder);

    private void LeaveLadder()
    {
        Host.Clock.Scale = 1;
        if (GoStopInformation.IsCurrentEventOver)
        {
            var end = Table(LoadingHash.LOADING_TABLE_KEY_OPEN_UI, PrepareUIState.GO_STOP_EVENT_END_POPUP_FAIL);
            StageManager.Giveup(() => SceneManager.LoadHomeScene(LoadingFlag.OPENUI, end));
            return;
        }
        UIManager.Close(this);
        // Whatever was under way in the stage decides nothing any more.
        Game.Cycle.RegistWaitingObject(this);
        GoStopInformation.FailCurrent();
        UserAchievement.ClearAllGoStopUserContent();
        StageManager.Giveup(() => SceneManager.LoadHomeScene(LoadingFlag.DEFAULT));
    }
}
