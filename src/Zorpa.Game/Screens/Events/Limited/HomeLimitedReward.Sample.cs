/*
 * Opens the limited reward screen in a chosen state of play. Open builds an event of twelve
 * stages, stores it and the player's standing in EventManager, and sets the last played stage and
 * the two news flags before it shows the screen. That order matters, since SetData reads all of it
 * at once and starts the win sequence.
 */
using Google.Protobuf.WellKnownTypes;
using PB.Content;
using PB.Enum;
using PB.Event;

namespace Zorpa;

public sealed partial class HomeLimitedReward
{
    public static class Sample
    {
        private const int EventNo = 8;

        /// <summary>
        /// The position gives the stage number, from 1 to 12, so twelve wins are all of them.
        /// </summary>
        private static readonly (string Item, int Count)[] Presents =
        [
            ("coin", 300), ("coin", 300), ("coin", 300), ("item_in_hammer", 1), ("coin", 500), ("item_out_rainbow", 1),
            ("churros", 3), ("ruby", 5), ("coin", 900), ("item_in_change", 2), ("item_out_mix", 1), ("ruby", 8),
        ];

        public static HomeLimitedReward Default() => Open(won: 3, left: 95);

        public static HomeLimitedReward New() => Open(won: 0, left: 300);

        /// <summary>
        /// A stock of 0 turns the sold-out sign on and the limit text off.
        /// </summary>
        public static HomeLimitedReward SoldOut() => Open(won: 5, left: 0);

        /// <summary>The fourth stage was just won.</summary>
        public static HomeLimitedReward Won() => Open(won: 4, left: 95, justWon: 4);

        /// <summary>The last one, and with it the grand present.</summary>
        public static HomeLimitedReward WonAll() => Open(won: 12, left: 95, justWon: 12, hasPrize: true);

        /// <summary>
        /// Unlike WonAll, no win is pending, so ShowPrize marks the present as owned at once and
        /// nothing is played.
        /// </summary>
        public static HomeLimitedReward Owned() => Open(won: 12, left: 95, hasPrize: true);

        /// <param name="won">The first so many stages.</param>
        /// <param name="justWon">One of them, which the player hasn't seen here yet.</param>
        public static HomeLimitedReward Open(int won, int left, int justWon = 0, bool hasPrize = false, double hours = 62.5)
        {
            SampleGame.Begin();
            var palace = new PBLimitRewardEventMaster
            {
                EventMaster = new PBEventMaster { EventNo = EventNo, EndDate = Timestamp.FromDateTimeOffset(Host.Current.Clock.UtcNow.AddHours(hours)) },
                HurryUp = 100,
                EventRewardItem = { new PBEventRewardItem { ItemId = "ruby", ItemCount = 100 } },
                EventStageInfo =
                {
                    Presents.Select((present, place) => new PBEventStageInfo { StageNo = place + 1, ItemId = present.Item, ItemCount = present.Count }),
                },
            };
            EventManager.EventInfo = new PBContentResponse { LimitRewardEvent = new PB.Content.PBLimitRewardEvent { Event = { palace } } };
            // Needed before the screen opens, because ShowPrize leaves early when the player's
            // data is missing.
            EventManager.UpdateUserLimitedRewardData(new PBUserLimitRewardEvent
            {
                EventNo = EventNo,
                CurrentLimitCount = left,
                StageNo = { Enumerable.Range(1, won) },
                AllClearRewarded = hasPrize,
            });
            // A justWon of 0 matches no stage, as they start at 1. The flags below live in
            // StageNews, not in the screen, so they are written on each call, also to turn them
            // off.
            var played = Host.Current.Service<PlayedStage>();
            (played.PreviousNo, played.PreviousType) = (justWon, PBStageType.Limit);
            (NeedStageRewardCinematicPlay, ReceivedLimitedReward) = (justWon > 0, justWon > 0 && hasPrize);
            return SampleGame.Show<HomeLimitedReward>(screen => screen.SetData(palace));
        }
    }
}
