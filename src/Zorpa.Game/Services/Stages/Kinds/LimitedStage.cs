using PB.Stage;

namespace Zorpa;

/// <summary>A stage of an event whose rewards are limited. What it brings is shown at home and not before.</summary>
internal sealed class LimitedStage : StageKind
{
    public override AdjustService.Events? BeginEvent => AdjustService.Events.EVENT_STAGE_LIMITED;

    public override bool HasBonus => false;

    public override bool HasRewards => false;

    public override int? EventOverCode => 1301;

    public override StageWays Ways => new() { Complete = "#ui_event_btn_complete" };

    public override void OnWon(PBGameEndRequest request, PBGameEndResponse reply) =>
        (StageNews.Current.IsLimitedWon, StageNews.Current.IsGrandRewardWon) = (true, reply.IsReceivedLimitReward);

    public override void GoHome() =>
        GoHome(PrepareUIState.LIMIT, LoadingHash.LOADING_TABLE_KEY_OPTION_EVENT_NO, StageManager.GetStageEventNo());

    /// <summary>The event's screen hands the reward over, unless the event is gone.</summary>
    public override void GoHomeAfterWin()
    {
        RewardStorage.ClearReward();
        var stages = EventManager.GetLimitedRewardEventMaster(StageManager.GetStageEventNo())?.EventStageInfo;
        if (stages?.FirstOrDefault(stage => stage.StageNo == StageManager.GetStageNum()) is not { } won)
            SceneManager.LoadHomeScene(LoadingManager.LoadingFlag.DEFAULT);
        else
            GoHome(
                PrepareUIState.LIMIT, LoadingHash.LOADING_TABLE_KEY_OPTION_EVENT_NO, StageManager.GetStageEventNo(),
                LoadingHash.LOADING_TABLE_KEY_OPTION_ITEM_ID, won.ItemId,
                LoadingHash.LOADING_TABLE_KEY_OPTION_ITEM_COUNT, won.ItemCount);
    }
}
