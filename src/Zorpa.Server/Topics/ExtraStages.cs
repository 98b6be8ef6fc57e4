using PB.Stage;

namespace Zorpa.Backend;

/// <summary>The challenges, for whoever has won all main stages.</summary>
internal sealed class ExtraStages(Catalog catalog)
{
    /// <summary>The next group, if its time has come.</summary>
    public PBExtraStageResponse Open(Player player, Ask ask)
    {
        Check(player);
        player.OpenChallenges(catalog.ChallengeCount);
        return player.LookAtStars(catalog.ChallengeCount);
    }

    public PBExtraStageResponse List(Player player, Ask ask)
    {
        Check(player);
        return player.LookAtStars(catalog.ChallengeCount);
    }

    public PBExtraStageRewardResponse TakeReward(Player player, Ask ask) => player.TakeGaugeReward();

    private void Check(Player player)
    {
        if (!catalog.HasChallenges(player)) throw new Refusal(ErrorCode.ChallengesRest, "There are main stages to win first.");
    }
}
