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
            case PBGameEndRequest.Lost: StageKind.Of(request.StageType).OnLost(reply); break;
            default: UpdateOven(reply); break;
        }
    }

    private static void ApplyWin(PBGameEndRequest request, PBGameEndResponse reply)
    {
        StageKind.Of(request.StageType).OnWon(request, reply);
        (Current.PreviousNo, Current.PreviousType) = (reply.StageNo, reply.StageType);
        TakeRewards(reply);
        UserAchievement.UpdateUserAchievement(reply);
        EventManager.UpdateUserLimitedRewardDatas(reply.UserLimitRewardEventList);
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

    /// <summary>Wins in a row are counted for Gavri's oven. One that isn't known yet is news.</summary>
    internal static void UpdateOven(PBGameEndResponse reply)
    {
        if (EventManager.IsOnGavriOven) EventManager.UpdateGavriOvenEventUserData(reply.UserVictoryEvent);
        else if (reply.UserVictoryEvent is { } record) EventManager.Check(() => EventManager.UpdateGavriOvenEventUserData(record));
    }
}
