using PB.Content;
using PB.Enum;
using PB.Item;
using PB.Stage;

namespace Zorpa.Backend;

/// <summary>Stages as they are played: paid at the start, rewarded at the end, once each.</summary>
internal sealed class Rounds(Stages stages, Tables tables, bool isForDevelopers)
{
    private readonly ClearBonus _clearBonus = new(tables);

    public PBGameStartResponse Start(Player player, Ask ask)
    {
        var start = ask.Read<PBGameStartRequest>();
        stages.Get(start.StageType, start.StageNo);
        if (start.StageType == PBStageType.Main && start.StageNo > player.Home.NextStageNo && !isForDevelopers)
            throw new Refusal(ErrorCode.OutOfDate, $"Stage {start.StageNo} is not open yet, only {player.Home.NextStageNo}.");

        // The later stages of a go-stop series come with its first. Who tries a stage again and again needs no energy.
        var isPaid = isForDevelopers || start is { StageType: PBStageType.Gostop, StageNo: not 1 };
        player.Account.Round = new Round
        {
            StageType = start.StageType,
            StageNo = start.StageNo,
            Churros = isPaid ? 0 : player.UseChurros(),
        };
        foreach (var item in start.OutGameItem) player.TakeAlong(item);
        foreach (var product in start.OutGameProduct) player.TakeAlong(player.Buy(product));
        return player.WithBalances(new PBGameStartResponse
        {
            StageNo = start.StageNo,
            StageType = start.StageType,
            UserChurros = player.Churros(),
            UserItems = { player.Home.UserItems },
        });
    }

    /// <summary>An end without its start changes nothing; it only hears how things stand.</summary>
    public PBGameEndResponse End(Player player, Ask ask)
    {
        var end = ask.Read<PBGameEndRequest>();
        var reply = new PBGameEndResponse { StageNo = end.StageNo, StageType = end.StageType, Status = end.Status };
        if (player.Account.Round is { } round && (round.StageType, round.StageNo) == (end.StageType, end.StageNo))
        {
            player.Account.Round = null;
            player.Use(end.UsedItems);
            if (end.Status == PBGameEndRequest.Won) Reward(player, round, end, reply);
        }
        reply.NextStageNo = player.Home.NextStageNo;
        reply.UserChurros = player.Churros();
        return reply;
    }

    private void Reward(Player player, Round round, PBGameEndRequest end, PBGameEndResponse reply)
    {
        // Only a stage that is lost costs energy.
        player.AddChurros(round.Churros);
        reply.RewardList.Add(_clearBonus.Rewards(stages.Get(end.StageType, end.StageNo), end.BubbleBonusList));
        foreach (var reward in reply.RewardList) player.Give(reward.ItemId, reward.Count);

        // A stage ahead of the player's next one was only tried.
        if (end.StageType != PBStageType.Main || end.StageNo != player.Home.NextStageNo) return;
        (player.Home.MaxStageNo, player.Home.NextStageNo) = (end.StageNo, end.StageNo + 1);
        if (PBStageMaster.IsLastOfEpisode(end.StageNo)) RewardEpisode(player, PBStageMaster.EpisodeOf(end.StageNo), reply);
    }

    /// <summary>A photo goes into the album at once, everything else into the letter box.</summary>
    private void RewardEpisode(Player player, int number, PBGameEndResponse reply)
    {
        var episode = tables.Episodes.FirstOrDefault(
            row => row.stage_group_no == number && StageTypes.Parse(row.stage_type) == PBStageType.Main);
        if (episode is not { reward_id: { Length: > 0 } item, reward_count: var count }) return;

        reply.StageGroupRewardList.Add(new PBItemReward { ItemId = item, Count = count });
        var letters = player.Account.LetterCount;
        if (player.IsPhoto(item)) player.Give(item, count);
        else player.Send(PBLetterType.StageGroupReward, item, count);
        reply.IsReceivedLetter = player.Account.LetterCount > letters;
    }
}
