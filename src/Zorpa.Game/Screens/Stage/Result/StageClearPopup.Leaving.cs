using PB.Enum;
using PB.Event;
using static Zorpa.LoadingManager;

namespace Zorpa;

/// <summary>Where the buttons lead.</summary>
public partial class StageClearPopup
{
    /// <summary>So long a second press of "next" counts as the same one.</summary>
    private const float NextRest = 4;

    private bool _isClickEnable = true;
    private bool _showOvenReward;

    /// <summary>Of a climb. Who looked at the next step and came back has that one in the stage manager.</summary>
    private int _clearedStep;

    private static int GoStopEventNo => GoStopInformation.CurrentGoStopEvent?.EventMaster?.EventNo ?? 0;

    public void OnClickNext()
    {
        if (!_isClickEnable) return;
        _isClickEnable = false;
        Util.DelayedAction(() => _isClickEnable = true, NextRest);
        AfterOvenReward(GoNext);
    }

    /// <summary>Home, or what stands in its place.</summary>
    public void OnClickTown()
    {
        if (_isClickEnable) AfterOvenReward(GoTown);
    }

    /// <summary>A tutorial presses the button for the player.</summary>
    public void OnClickNextTutorial() => AfterOvenReward(GoNextTutorial);

    /// <summary>The bread that is in the oven now is shown once, whichever way the player takes.</summary>
    private void AfterOvenReward(Action go)
    {
        if (_showOvenReward || !EventManager.IsOnGavriOvenStageActive || UIManager.ShowUI<InGameGavriOvenReward>() is not { } reward)
        {
            go();
            return;
        }
        _showOvenReward = true;
        reward.Show(go);
    }

    private void GoNext()
    {
        SoundManager.PlayButtonGlobalDefault();
        StageManager.SetNextType();
        if (StageManager.GetStageType() == PBStageType.Gostop && GoStopInformation.IsCurrentEventOver)
        {
            TakeGoStopReward(() => GoHome(PrepareUIState.GO_STOP_EVENT_END_POPUP));
            return;
        }
        HomeBaseEntryPopup.UpdateOutGameProductDataInfo(() =>
            StageManager.RequestStageBalanceInfo(OpenNextStage, _ => _isClickEnable = true));
    }

    private void OpenNextStage()
    {
        UIManager.PushState();
        UIManager.ShowUI<HomeEntryPopup>()?.AttachNextEventButton();
        HideEffect();
        MoveTo(CoveredDepth);
        DeactiveHideObjects();
    }

    private void GoNextTutorial()
    {
        SoundManager.PlayButtonGlobalDefault();
        UIManager.Close(this);
        RewardStorage.ClearReward();
        SceneManager.LoadHomeScene(LoadingFlag.DEFAULT);
    }

    private void GoTown()
    {
        if (!_isClickEnable) return;
        SoundManager.PlayButtonGlobalDefault();
        if (!StageManager.IsChallengeMode) RewardStorage.ClearReward();
        switch (StageManager.GetStageType())
        {
            case PBStageType.Extra: GoHome(PrepareUIState.CHALLENGE); break;
            case PBStageType.Limit when FindLimitedReward() is { } reward:
                GoHome(
                    PrepareUIState.LIMIT, LoadingHash.LOADING_TABLE_KEY_OPTION_EVENT_NO, StageManager.GetStageEventNo(),
                    LoadingHash.LOADING_TABLE_KEY_OPTION_ITEM_ID, reward.ItemId,
                    LoadingHash.LOADING_TABLE_KEY_OPTION_ITEM_COUNT, reward.ItemCount);
                break;
            case PBStageType.Gostop: StopClimb(); break;
            default: SceneManager.LoadHomeScene(LoadingFlag.DEFAULT); break;
        }
    }

    private static PBEventStageInfo? FindLimitedReward() =>
        EventManager.GetLimitedRewardEventMaster(StageManager.GetStageEventNo())?.EventStageInfo
            .FirstOrDefault(stage => stage.StageNo == StageManager.GetStageNum());

    /// <summary>While there are steps left, the player is asked whether that is really enough.</summary>
    private void StopClimb()
    {
        if (GoStopInformation.IsGoStopAllCleared()) TakeGoStopReward(() => GoHome(PrepareUIState.GO_STOP_EVENT_POPUP));
        else if (GoStopInformation.IsCurrentEventOver) TakeGoStopReward(() => GoHome(PrepareUIState.GO_STOP_EVENT_END_POPUP));
        else
            Dialogue.Show<ImagePopup>(
                Dialogue.Table("dscription", "#ui_event_msg_stopcheck", "imageType", "Wenri", "hideXButton", true),
                () => TakeGoStopReward(EndClimb),
                null);
    }

    private void EndClimb()
    {
        UIManager.Close(this);
        if (UserAchievement.GetUserGoStopAchievementByEventNo(GoStopEventNo) is { } record) record.UserStatus = PBUserAchievementStatus.Stop;
        GoStopInformation.ClearState[GoStopEventNo] = GoStopStageState.STOP;
        GoHome(PrepareUIState.GO_STOP_EVENT_POPUP);
    }

    /// <summary>The server tells the player when this fails, and the buttons still work.</summary>
    private void TakeGoStopReward(Action callback) =>
        Server.Request<PBUserAchievementEventReward>(ServerAPI.REWARD_GOSTOP(GoStopEventNo, _clearedStep), _ => callback());

    private static void GoHome(PrepareUIState screen, params object?[] options) =>
        SceneManager.LoadHomeScene(LoadingFlag.OPENUI, Table([LoadingHash.LOADING_TABLE_KEY_OPEN_UI, screen, .. options]));
}
