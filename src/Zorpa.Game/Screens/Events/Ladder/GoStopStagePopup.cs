/*
 * Shows the steps of a ladder event with their states, the coins earned and the final rewards, and
 * starts the step that the player clicks if it is next in line. SetData does the whole drawing,
 * and OnPopUI repeats it with the same ladder to pick up new progress. ShowSteps derives
 * _nextStage from the progress in UserAchievement; StateOf and WhyNot both judge a step by it. The
 * current event and step are also kept in GoStopInformation, outside this screen.
 */
using PB.Enum;
using PB.Event;
using StepState = Zorpa.GoStopStageItem.GoStopStageState;

namespace Zorpa;

/// <summary>The steps of a ladder, and what has come together on it.</summary>
[Bundleable("Home_EventGoStop")]
public sealed partial class GoStopStagePopup : EventStagesScreen
{
    /// <summary>Where the steps lie, from the foot up.</summary>
    [Authored] private List<SceneObject> _stageHolderList = [];

    [Authored] private SceneObject _finalRewardHolder = null!;
    [Authored] private SceneObject _finalRewardGetObj = null!;
    [Authored] private Text _earnedCoinText = null!;
    [Authored] private Text _timerTxt = null!;
    [Authored] private Button _howToButton = null!;

    private PBGostopEventMaster _data = null!;

    /// <summary>The place of the first step that isn't won; one past the last when all are.</summary>
    private int _nextStage;

    /// <summary>
    /// Looked up afresh at each use, so it follows UserAchievement. A player without an entry for
    /// this event counts as being in progress.
    /// </summary>
    private PBUserAchievementStatus Status =>
        UserAchievement.GetUserGoStopAchievementByEventNo(_data.EventMaster.EventNo)?.UserStatus ?? PBUserAchievementStatus.Progress;

    public void SetData(PBGostopEventMaster master)
    {
        (_data, GoStopInformation.CurrentGoStopEvent) = (master, master);
        ShowOutcome();
        // Has to come before ShowSteps and ShowRewards, which both fetch new items; a second
        // SetData would otherwise add to those of the first.
        CollectAll();
        ShowSteps();
        ShowRewards();
        CountDown(master.EventMaster, _timerTxt, LeaveEvent);
    }

    public void OnClickStage(GoStopStageListData stage)
    {
        // The status of the whole ladder is asked before the step itself, so a won step on a
        // stopped ladder gives the "stopend" message.
        if (WhyNot(stage) is { } reason)
        {
            Dialogue.Show<BaseDialogue>(Dialogue.Notice(reason));
            return;
        }
        // Remembered before the way to the stage opens. StageNo names the stage to play, Seq the
        // step of the ladder it counts for.
        var step = GoStopInformation.CurrentGoStopStage = stage.SubMasterData;
        WayToStage.Open(PBStageType.Gostop, step.StageNo, _data.EventMaster.EventNo, step.Seq);
    }

    public override void OnClickClose()
    {
        GoStopInformation.CurrentGoStopEvent = null;
        base.OnClickClose();
    }

    protected override void OnInit()
    {
        SetHolder(_finalRewardHolder);
        _howToButton.Clicked += OnClickHowTo;
    }

    protected override void OnPopUI()
    {
        OnShow();
        SetData(_data);
    }

    private void OnClickHowTo()
    {
        SoundManager.PlayButtonGlobalDefault();
        UIManager.ShowUI<EventHowToPlayPopup>()?.SetData(_data);
    }

    /// <summary>Why a step can't be played now; null when it can.</summary>
    private string? WhyNot(GoStopStageListData stage) => Status switch
    {
        PBUserAchievementStatus.AllClear => "#ui_event_msg_finalclear",
        PBUserAchievementStatus.Stop => "#ui_event_msg_stopend",
        _ when stage.SubUserData is not null => "#ui_event_msg_alreadyclear",
        _ when stage.ViewStageNo > _nextStage => "#ui_event_msg_prevstage",
        _ => null,
    };

    private void ShowSteps()
    {
        // The place is the position in the list, starting at 1, while Seq serves to find the
        // player's record of the step.
        var steps = _data.GostopEvent.Select((step, index) => new GoStopStageListData(
            index + 1, _data, step, UserAchievement.GetUserGoStopAchievementByEventNoAndSeq(_data.EventMaster.EventNo, step.Seq))).ToList();
        // With steps 1 to 3 won this is 4; with all of seven won, Find gives null and it is 8. It
        // must be set before the loop, where StateOf reads it.
        _nextStage = steps.Find(step => step.SubUserData is null)?.ViewStageNo ?? steps.Count + 1;
        // Zip ends with the shorter list, so steps beyond the holders aren't shown.
        foreach (var (holder, step) in _stageHolderList.Zip(steps))
        {
            var item = GetContentItem<GoStopStageItem>()!;
            item.Object.SetParent(holder, keepWorld: false);
            item.UpdateItem(step, StateOf(step.ViewStageNo));
        }
    }

    /// <summary>
    /// With steps 1 to 3 won, 4 is CURRENT and 5 onwards UNCLEAR. Once the player has stopped, 3
    /// becomes STOP_TEXT and everything from 4 on is STOP.
    /// </summary>
    private StepState StateOf(int place)
    {
        var hasStopped = Status == PBUserAchievementStatus.Stop;
        if (place < _nextStage) return hasStopped && place == _nextStage - 1 ? StepState.STOP_TEXT : StepState.CLEAR;
        return hasStopped ? StepState.STOP : place == _nextStage ? StepState.CURRENT : StepState.UNCLEAR;
    }

    private void ShowRewards()
    {
        _earnedCoinText.Value = $"{GoStopInformation.GetAccumulatedCoin()}";
        _finalRewardGetObj.IsActive = GoStopInformation.IsGoStopAllCleared();
        foreach (var reward in _data.GostopReward) GetContentItem<GoStopStageRewardItem>()!.UpdateItem(reward.ItemId, reward.ItemCount);
    }
}
