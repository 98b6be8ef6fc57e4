using PB.Enum;
using PB.Stage;

namespace Zorpa;

// What the server answers to the end of a stage.
public static partial class StageManager
{
    private static void Apply(PBGameEndRequest request, PBGameEndResponse reply)
    {
        switch (request.Status)
        {
            case PBGameEndRequest.Won: ApplyWin(request, reply); break;
            case PBGameEndRequest.Lost: ApplyLoss(request, reply); break;
            default: ApplyGiveup(request, reply); break;
        }
    }

    private static void ApplyWin(PBGameEndRequest request, PBGameEndResponse reply)
    {
        if (request.StageType == PBStageType.Main)
        {
            if (Enum.TryParse<AdjustService.Events>($"EVENT_WORLD1_{request.StageNo:00}_CLEAR", out var milestone)) AdjustService.SendEvent(milestone);
            GoOn(reply);
            UpdateOven(reply);
        }
        (Current.PreviousNo, Current.PreviousType) = (reply.StageNo, reply.StageType);
        TakeRewards(reply);
        UserAchievement.UpdateUserAchievement(reply);
        EventManager.UpdateUserLimitedRewardDatas(reply.UserLimitRewardEventList);
        if (request.StageType == PBStageType.Extra)
        {
            ExtraStageInfo?.Update(reply);
            HomeChallengeMain.NEED_SHOW_ITEM_APPEAR = true;
        }
        else if (reply.StageType == PBStageType.Limit)
        {
            HomeLimitedReward.NeedStageRewardCinematicPlay = true;
            HomeLimitedReward.ReceivedLimitedReward = reply.IsReceivedLimitReward;
        }
    }

    private static void ApplyLoss(PBGameEndRequest request, PBGameEndResponse reply)
    {
        switch (request.StageType)
        {
            case PBStageType.Main: UpdateOven(reply); break;
            case PBStageType.Gostop: UserAchievement.ClearAllGoStopUserContent(); break;
            case PBStageType.Extra:
                ExtraStageInfo?.Update(reply);
                if (UIManager.IsActivated<HomeChallengeRewardGauge>())
                    UIManager.GetUI<HomeChallengeRewardGauge>()?.SetAnimationRewardGauge(reply.UserExtraStageGauge);
                break;
        }
    }

    private static void ApplyGiveup(PBGameEndRequest request, PBGameEndResponse reply)
    {
        if (EventManager.IsOnGavriOvenStageActive) EventManager.UpdateGavriOvenEventUserData(reply.UserVictoryEvent);
        else if (request.Status == PBGameEndRequest.GivenUp) RefreshOven(reply);
    }

    /// <summary>Nobody falls back, whatever the answer says.</summary>
    private static void GoOn(PBGameEndResponse reply)
    {
        if (AppDirector.Player is not { } player) return;
        player.MaxStageNo = Math.Max(player.MaxStageNo, reply.StageNo);
        player.NextMainStageNo = Math.Max(player.NextMainStageNo, reply.NextStageNo);
        Current.No = player.NextMainStageNo;
    }

    /// <summary>Of an episode's rewards only photos come at once; the others lie in the letter box.</summary>
    private static void TakeRewards(PBGameEndResponse reply)
    {
        var player = AppDirector.Player;
        RewardStorage.ClearReward();
        if (reply.UserChurros is null) Debug.LogError("[GameEnd] UserChurros Null");
        foreach (var reward in reply.StageGroupRewardList)
        {
            RewardStorage.AddEpisodeReward(reward.ItemId, reward.Count);
            if (MasterData.GetItem(reward.ItemId)?.Type == ItemType.PHOTO) player?.AddItems(reward.ItemId, reward.Count);
        }
        foreach (var reward in reply.RewardList)
        {
            RewardStorage.AddReward(reward.ItemId, reward.Count);
            player?.AddItems(reward.ItemId, reward.Count);
        }
    }

    private static void UpdateOven(PBGameEndResponse reply)
    {
        if (EventManager.IsOnGavriOven) EventManager.UpdateGavriOvenEventUserData(reply.UserVictoryEvent);
        else RefreshOven(reply);
    }

    /// <summary>A record of an oven that isn't known tells that there is news.</summary>
    private static void RefreshOven(PBGameEndResponse reply)
    {
        if (reply.UserVictoryEvent is { } record) EventManager.Check(() => EventManager.UpdateGavriOvenEventUserData(record));
    }
}
