using PB.Friend;

namespace Zorpa.Tests;

public class FriendMessageTests
{
    [Fact]
    public void Ranking_pages_join_and_grow_at_both_ends()
    {
        var ranking = new FriendRanking();
        ranking.Add(new() { Offset = 30, Count = 80, Total = 120 });
        Assert.Equal(((10, 20), (110, 20)), (ranking.Above, ranking.Below));

        ranking.Add(new() { Offset = 10, Count = 20, Total = 121 });
        ranking.Add(new() { Offset = 110, Count = 11, Total = 121 });

        Assert.Equal(((0, 20), (121, 20)), (ranking.Above, ranking.Below));
        Assert.Equal((10, 121, 121), (ranking.First, ranking.Last, ranking.Total));
    }

    [Theory]
    [InlineData(7, 0)]
    [InlineData(100, 60)]
    public void The_first_page_lies_around_the_player(int rank, int offset) =>
        Assert.Equal((offset, 80), FriendRanking.Around(rank));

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
