/*
 * Takes a stage from start to end by means of the one Round in the player's account. Start checks
 * the way, stores the Round with the churros it cost and takes items along. End compares the
 * request with that Round, clears it and goes on to Win or Lose. Win returns the churros and, by
 * stage type, gives rewards and moves the player on; Continues counts in the same Round, so a new
 * start begins at a fresh count.
 */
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
        if (!isForDevelopers) CheckWay(player, start);

        // The later stages of a go-stop series come with its first. Who tries a stage again and again needs no energy,
        // and neither does who is still learning.
        var isPaid = isForDevelopers || start is { StageType: PBStageType.Gostop, StageNo: not 1 } || start.StageType.IsTutorial(start.StageNo);
        // Churros notes what this start took, so that Win can return just that; isPaid means that
        // nothing is due, hence 0. A round that was still open is replaced, and its churros stay
        // spent.
        player.Account.Round = new Round
        {
            StageType = start.StageType,
            StageNo = start.StageNo,
            EventNo = start.EventNo,
            Seq = start.AchievementSeq,
            Churros = isPaid ? 0 : player.UseChurros(),
        };
        // Both loops come before the reply is built, so that its balances and items show what was
        // bought and taken along.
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
            // Cleared before anything is given, so that the same end sent twice is rewarded once.
            // The local round still holds the values for Win and Lose.
            player.Account.Round = null;
            player.Use(end.UsedItems);
            player.Count(end.ClearBonus);
            // Any status other than Won counts as a loss.
            if (end.Status == PBGameEndRequest.Won) Win(player, round, end, reply);
            else Lose(player, round, reply);
        }
        // Read after Win or Lose, because a win can move it.
        reply.NextStageNo = player.Home.NextStageNo;
        reply.UserChurros = player.Churros();
        reply.UserVictoryEvent = player.WinsInRow;
        reply.Achievement.Add(player.Records);
        return reply;
    }

    /// <summary>Whether the player has got to the stage yet.</summary>
    private static void CheckWay(Player player, PBGameStartRequest start)
    {
        // Won main stages stay open: with a NextStageNo of 8, stages 1 to 8 pass and 9 is refused.
        // For Gostop and Limit the player's methods decide, and they have to throw to refuse, as
        // no result is looked at. Types without a case pass.
        switch (start.StageType)
        {
            case PBStageType.Main when start.StageNo > player.Home.NextStageNo:
                throw new Refusal(ErrorCode.OutOfDate, $"Stage {start.StageNo} is not open yet, only {player.Home.NextStageNo}.");
            case PBStageType.Extra when !player.IsOpenChallenge(start.StageNo):
                throw new Refusal(ErrorCode.ChallengesChange, $"Challenge {start.StageNo} isn't open.");
            case PBStageType.Gostop: player.BeginClimb(start.EventNo, start.AchievementSeq); break;
            case PBStageType.Limit: player.EnterPalace(start.EventNo, start.StageNo); break;
        }
    }

    /// <summary>
    /// Type and number agree in round and end, but EventNo, Seq and Churros come from the round, as
    /// noted at the start. Gostop and Limit get no clear bonus here; all other types do.
    /// </summary>
    private void Win(Player player, Round round, PBGameEndRequest end, PBGameEndResponse reply)
    {
        // Only a stage that is lost costs energy.
        player.AddChurros(round.Churros);
        player.Count(PBAchievementType.StageClear);
        switch (end.StageType)
        {
            case PBStageType.Gostop: player.Climb(round.EventNo, round.Seq); break;
            case PBStageType.Limit:
                reply.IsReceivedLimitReward = player.WinInPalace(round.EventNo, end.StageNo);
                if (player.Account.Palace is { } palace) reply.UserLimitRewardEventList.Add(palace);
                break;
            case PBStageType.Extra:
                Reward(player, end, reply);
                // The episode's reward depends on this result: a won challenge for which
                // TryChallenge returns false brings its clear bonus only.
                if (player.TryChallenge(end.StageNo, isWon: true, reply))
                    RewardEpisode(player, PBStageType.Extra, end.StageNo, PBLetterType.ExtraStageGroupReward, reply);
                break;
            default:
                Reward(player, end, reply);
                player.Bake(isWon: true);
                // A stage ahead of the player's next one was only tried.
                if (end.StageNo != player.Home.NextStageNo) break;
                (player.Home.MaxStageNo, player.Home.NextStageNo) = (end.StageNo, end.StageNo + 1);
                // Reached only when the player's next stage was won: with 12 as the next,
                // MaxStageNo is now 12 and NextStageNo 13. Winning stage 5 again has left by the
                // break above, so new items and episode rewards come once.
                player.GiveNewItem(end.StageNo);
                if (PBStageMaster.IsLastOfEpisode(end.StageNo))
                    RewardEpisode(player, PBStageType.Main, end.StageNo, PBLetterType.StageGroupReward, reply);
                break;
        }
    }

    /// <summary>
    /// The round's churros aren't returned here. Types without a case, such as Limit, only count as
    /// a StageFail, and Bake hears of a loss for Main alone.
    /// </summary>
    private static void Lose(Player player, Round round, PBGameEndResponse reply)
    {
        player.Count(PBAchievementType.StageFail);
        switch (round.StageType)
        {
            case PBStageType.Gostop: player.FallOff(round.EventNo); break;
            case PBStageType.Extra: player.TryChallenge(round.StageNo, isWon: false, reply); break;
            case PBStageType.Main: player.Bake(isWon: false); break;
        }
    }

    private void Reward(Player player, PBGameEndRequest end, PBGameEndResponse reply)
    {
        // The player is given what stands in RewardList, so reply and account agree. If the table
        // has 30 coins and what is left is worth 12, that is one reward of 42 coins; a count of 0
        // stars isn't listed at all.
        reply.RewardList.Add(_clearBonus.Rewards(stages.Get(end.StageType, end.StageNo), end.BubbleBonusList));
        foreach (var reward in reply.RewardList) player.Give(reward.ItemId, reward.Count);
    }

    /// <summary>A photo goes into the album at once, everything else into the letter box.</summary>
    private void RewardEpisode(Player player, PBStageType type, int stageNo, PBLetterType letter, PBGameEndResponse reply)
    {
        // The type has to match as well, since EpisodeOf works from the stage number alone and
        // can't tell main from extra.
        var episode = tables.Episodes.FirstOrDefault(
            row => row.stage_group_no == PBStageMaster.EpisodeOf(stageNo) && StageTypes.Parse(row.stage_type) == type);
        // No row, no item or an empty id all mean that the episode has no reward, and the reply
        // stays as it is.
        if (episode is not { reward_id: { Length: > 0 } item, reward_count: var count }) return;

        reply.StageGroupRewardList.Add(new PBItemReward { ItemId = item, Count = count });
        var letters = player.Account.LetterCount;
        if (player.IsPhoto(item)) player.Give(item, count);
        else player.Send(letter, item, count);
        // Told by the count and not by the branch taken, so a photo reports a letter only if
        // giving it brought one.
        reply.IsReceivedLetter = player.Account.LetterCount > letters;
    }
}
