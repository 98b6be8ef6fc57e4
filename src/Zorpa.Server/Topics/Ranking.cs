using PB.Friend;

namespace Zorpa.Backend;

/// <summary>How far the player and friends have come.</summary>
internal sealed class Ranking(Catalog catalog)
{
    public PBGetUserRankInfoResponse Own(Player player, Ask ask) =>
        player.Ranking(catalog.LastStage, friendship => friendship.Sent).First(entry => entry.Profile.Uid == player.Uid);

    /// <summary>With marks on those who got a churro today.</summary>
    public PBGetUsersRankListResponse Receivers(Player player, Ask ask) => Page(player, ask, friendship => friendship.Sent);

    /// <summary>With marks on those who were asked for a churro today.</summary>
    public PBGetUsersRankListResponse Givers(Player player, Ask ask) => Page(player, ask, friendship => friendship.Asked);

    private PBGetUsersRankListResponse Page(Player player, Ask ask, Func<Friendship, int> mark)
    {
        var ranking = player.Ranking(catalog.LastStage, mark);
        var (offset, count) = ask.Page();
        var page = ranking.Skip(offset).Take(count).ToList();
        return new PBGetUsersRankListResponse
        {
            Offset = offset,
            Count = page.Count,
            Total = ranking.Count,
            List = { page },
            ChurrosUsed = player.CountToday(mark),
        };
    }
}
