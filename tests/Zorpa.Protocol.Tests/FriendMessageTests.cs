using PB.Friend;

namespace Zorpa.Tests;

public class FriendMessageTests
{
    [Fact]
    public void Ranking_pages_grow_at_both_ends()
    {
        var pages = new RankingPages();
        Assert.Equal((0, 80), RankingPages.Around(ownRank: 7));

        pages.Add(new PBGetUsersRankListResponse { Offset = 0, Count = 80, Total = 90 });
        pages.Add(new PBGetUsersRankListResponse { Offset = 80, Count = 10, Total = 90 });
        Assert.Equal((0, 90), (pages.First, pages.Last));

        pages = new RankingPages();
        pages.Add(new PBGetUsersRankListResponse { Offset = 30, Count = 80, Total = 200 });
        Assert.Equal(((10, 20), (110, 20)), (pages.Above, pages.Below));
        pages.Add(new PBGetUsersRankListResponse { Offset = 10, Count = 20, Total = 200 });
        Assert.Equal(((0, 20), (110, 20)), (pages.Above, pages.Below));
    }

    [Fact]
    public void Recommended_friends_lead_and_invited_ones_come_last()
    {
        var recommended = new[] { Friend("r1", invited: true), Friend("r2"), Friend("r3") };
        var pages = new InvitePages();
        pages.Add([.. Enumerable.Range(0, InvitePages.PageSize - 3).Select(i => Friend("x", invited: true)),
            Friend("a", invited: true), Friend("r3"), Friend("b")]);
        Assert.Equal((InvitePages.PageSize, false), (pages.Offset, pages.AreComplete));
        pages.Add([Friend("b"), Friend("c")]);

        Assert.True(pages.AreComplete);
        Assert.Equal(["r2", "b", "c", "r1", "x", "a"], pages.Shown(recommended, 2).Select(friend => friend.ProviderKey));
    }

    [Fact]
    public void Nobody_chosen_is_nobody_invited()
    {
        Assert.Null(PBInviteRequest.For([]));
        Assert.Null(PBInviteRequest.For(["", ""]));
        Assert.Equal(["", "a"], PBInviteRequest.For(["", "a"])!.Inviter);
    }

    private static PBProfile Friend(string key, bool invited = false) => new() { ProviderKey = key, IsReceived = invited };
}
