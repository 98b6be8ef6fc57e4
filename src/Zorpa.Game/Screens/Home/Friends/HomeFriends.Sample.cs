/*
 * Opens the ranking through SampleFriends: a short list, one with a single entry, and a long one
 * with the player's rank in its middle.
 */
namespace Zorpa;

public sealed partial class HomeFriends
{
    public static class Sample
    {
        public static HomeFriends Default() => SampleFriends.Show<HomeFriends>(count: 12, ownRank: 4);

        public static HomeFriends Empty() => SampleFriends.Show<HomeFriends>(count: 1, ownRank: 1, used: 0);

        /// <summary>More than anybody has.</summary>
        public static HomeFriends Thousands() => SampleFriends.Show<HomeFriends>(count: 5000, ownRank: 2500, used: 20);
    }
}
