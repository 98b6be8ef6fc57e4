/*
 * Checks how ranking pages join, how invite pages merge with recommended friends, and when an
 * invite request exists. FriendRanking and InvitePages gather state with each Add, so the
 * assertions between the calls depend on their order.
 */
using PB.Friend;

namespace Zorpa.Tests;

public class FriendMessageTests
{
    [Fact]
    public void Ranking_pages_join_until_both_ends_are_reached()
    {
        var ranking = new FriendRanking();
        Assert.Equal((null, null), (ranking.Above, ranking.Below));
        ranking.Add(new() { Offset = 30, Count = 80, Total = 120 });
        // The page holds ranks 31 to 110, so its neighbours start at 30 - 20 = 10 and 30 + 80 =
        // 110.
        Assert.Equal(((10, 20), (110, 20)), (ranking.Above, ranking.Below));
        // A neighbour is wanted within 20 ranks of an edge: 49 - 30 = 19 is near, 50 - 30 = 20
        // isn't.
        Assert.Equal([(10, 20), (10, 20), null, null, (110, 20), (110, 20)], new[] { 31, 49, 50, 90, 91, 110 }.Select(ranking.Near));

        ranking.Add(new() { Offset = 10, Count = 20, Total = 121 });
        Assert.Equal((0, 20), ranking.Above);
        ranking.Add(new() { Offset = 0, Count = 20, Total = 121 });
        ranking.Add(new() { Offset = 110, Count = 11, Total = 121 });

        Assert.Equal((null, null), (ranking.Above, ranking.Below));
        Assert.Equal([null, null], new[] { 1, 121 }.Select(ranking.Near));
    }

    /// <summary>
    /// The page starts 40 before the rank but not below 0: 100 - 40 = 60.
    /// </summary>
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
        // The limit of 2 takes r1 and r2 before invited ones move back, so r3 is dropped even from
        // the pages.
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
