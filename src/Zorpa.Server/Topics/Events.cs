/*
 * Answers what the game asks about events: each method hands eventNo, and seq where there is one,
 * to the player and wraps the result. Stamps, cards and a stopped climb also report a letter
 * through IsReceivedLetter; achievements and the jewel box leave it unset.
 */
using PB.Common;
using PB.Event;

namespace Zorpa.Backend;

/// <summary>What running events give.</summary>
internal static class Events
{
    /// <summary>
    /// Success is true whenever the player's method returns, so only an exception can tell of a
    /// failure.
    /// </summary>
    public static PBSuccessResponse TakePresent(Player player, Ask ask)
    {
        player.TakePresent(ask.Number("eventNo"));
        return new PBSuccessResponse { Success = true };
    }

    public static PBUserAchievementEventReward TakeStampReward(Player player, Ask ask) => new()
    {
        UserReward = { player.TakeStampReward(ask.Number("eventNo"), ask.Number("seq")) },
        IsReceivedLetter = true,
    };

    public static PBUserAchievementEventReward HandInCard(Player player, Ask ask) => new()
    {
        AllClearReward = { player.HandInCard(ask.Number("eventNo")) },
        IsReceivedLetter = true,
    };

    public static PBUserAchievementEventReward TakeAchievementReward(Player player, Ask ask) =>
        new() { UserReward = { player.TakeAchievementReward(ask.Number("eventNo"), ask.Number("seq")) } };

    public static PBUserAchievementEventReward OpenJewelBox(Player player, Ask ask) =>
        new() { UserReward = { player.OpenJewelBox(ask.Number("eventNo"), ask.Number("seq")) } };

    /// <summary>
    /// One call yields both parts: the pot goes into UserReward and the prizes into AllClearReward.
    /// </summary>
    public static PBUserAchievementEventReward StopClimb(Player player, Ask ask)
    {
        var (pot, prizes) = player.StopClimb(ask.Number("eventNo"));
        return new PBUserAchievementEventReward { UserReward = { pot }, AllClearReward = { prizes }, IsReceivedLetter = true };
    }

    public static PBUserLimitRewardEvent LookIntoPalace(Player player, Ask ask) => player.LookIntoPalace(ask.Number("eventNo"));
}
