/*
 * Opens the invitation screen without a server: it sets up the configuration and, if wanted, an
 * event, makes the friends, and passes them to the screen's own handler as if a page had arrived.
 * The variants differ in the number of friends and in how many were invited.
 */
using PB.Content;
using PB.Event;
using PB.Friend;

namespace Zorpa;

public sealed partial class HomeInviteFriends
{
    public static class Sample
    {
        private static readonly (string Name, string Picture)[] Faces =
        [
            ("Aunt Olive", "friends/player_cactus"), ("Max", "friends/player_hill"), ("Nori", ""), ("Pia", "friends/player_cup"),
            ("Mr Button", "friends/player_dog"), ("Ella", "friends/player_cat"), ("Rosalind of the Seventeen Umbrellas", ""),
        ];

        public static HomeInviteFriends Default() => Open(count: 12);

        public static HomeInviteFriends Empty() => Open(count: 0);

        public static HomeInviteFriends Event() => Open(count: 12, invited: 6);

        /// <summary>
        /// Zero differs from null: the event runs and its bar stands at the start.
        /// </summary>
        public static HomeInviteFriends EmptyEvent() => Open(count: 0, invited: 0);

        public static HomeInviteFriends Thousands() => Open(count: 5000);

        /// <param name="invited">Null without an event.</param>
        private static HomeInviteFriends Open(int count, int? invited = null)
        {
            SampleGame.Begin();
            // The limits, the reward and the event are in place before the screen is shown,
            // because its OnShow reads them.
            EventManager.EventInfo = new PBContentResponse
            {
                GameConfig = new PBGameConfig
                {
                    Entry =
                    {
                        Entry(nameof(Config.FRIEND_INVITE_DAILY_LIMIT), "20"),
                        Entry(nameof(Config.FRIEND_INVITE_RESET_DAY), "30"),
                        Entry(nameof(Config.RECOMMEND_FRIEND_MAX), "10"),
                        Entry(nameof(Config.INVITE_DEFAULT_REWARD), "churros"),
                        Entry(nameof(Config.INVITE_DEFAULT_REWARD_COUNT), "1"),
                    },
                },
                InviteEvent = invited is null ? null : new PBInviteEvent { Event = { Steps() } },
            };
            var friends = Enumerable.Range(0, count).Select(Friend).ToArray();
            // The list is shared, so entries of an earlier sample go first. Of the new friends the
            // first two are recommended.
            Social.RecommendedInviteFriends.Clear();
            Social.RecommendedInviteFriends.AddRange(friends.Take(2));
            // With 2 used of the limit of 20, the screen shows 18 left.
            return SampleGame.Show<HomeInviteFriends>(screen => screen.OnSuccessGetInviteFriendList(new PBNonPlayingFriendsResponse
            {
                Used = 2,
                Friendlist = { friends },
                InviteEventInfo = invited is { } so ? new PBInviteEventInfo { EventNo = 1, InviteCount = so } : null,
            }));
        }

        private static PBGameConfigEntry Entry(string key, string value) => new() { Key = key, Value = value };

        private static PBProfile Friend(int number)
        {
            // Names repeat after seven friends, but the key keeps the number: friend 7 is Aunt
            // Olive again, with a key of her own.
            var (name, picture) = Faces[number % Faces.Length];
            // Of twelve friends, numbers 4, 5 and 11 show the tick.
            return new() { DisplayName = name, PictureUrl = picture, ProviderKey = $"friend{number}", IsReceived = number % 7 is 4 or 5 };
        }

        /// <summary>
        /// The 6 invitations of the event sample complete the step at 3 and leave those at 10 and
        /// 15 open.
        /// </summary>
        private static PBInviteEventMaster Steps() => new()
        {
            EventMaster = new PBEventMaster { EventNo = 1 },
            RewardInfoList =
            {
                new PBInviteEventReward { InviteCount = 3, ItemId = "churros", Count = 3 },
                new PBInviteEventReward { InviteCount = 10, ItemId = "coin", Count = 500 },
                new PBInviteEventReward { InviteCount = 15, ItemId = "churros_time", Count = 180 },
            },
        };
    }
}
