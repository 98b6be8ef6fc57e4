/*
 * Opens the request screen through SampleFriends, with a count of 12 or, for the empty list, of 1.
 */
namespace Zorpa;

public sealed partial class HomeChurrosRequest
{
    public static class Sample
    {
        public static HomeChurrosRequest Default() => SampleFriends.Show<HomeChurrosRequest>(count: 12, ownRank: 4);

        public static HomeChurrosRequest Empty() => SampleFriends.Show<HomeChurrosRequest>(count: 1, ownRank: 1, used: 0);
    }
}
