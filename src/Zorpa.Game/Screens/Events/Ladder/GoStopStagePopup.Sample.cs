/*
 * Opens the ladder screen in a chosen state of play. Each preset calls Open, which begins the
 * sample game, builds one ladder of seven coin steps and three final rewards, and writes the
 * ladder, its outcome and the player's progress into the static stores of EventManager,
 * GoStopInformation and UserAchievement. The popup is shown last, because its SetData reads those
 * stores while it draws.
 */
using Google.Protobuf.WellKnownTypes;
using PB.Content;
using PB.Enum;
using PB.Event;

namespace Zorpa;

public sealed partial class GoStopStagePopup
{
    public static class Sample
    {
        private const int EventNo = 7;

        public static GoStopStagePopup Default() => Open(won: 2);

        public static GoStopStagePopup New() => Open(won: 0);

        /// <summary>The last win was enough, and brings its coins.</summary>
        public static GoStopStagePopup Stopped() => Open(won: 3, PBUserAchievementStatus.Stop, GoStopStageState.STOP);

        /// <summary>
        /// Differs from Stopped in the outcome alone, which stays PROGRESS. The ladder looks the
        /// same in both: with three steps won, place 3 is STOP_TEXT and places 4 to 7 are STOP.
        /// </summary>
        public static GoStopStagePopup StoppedBefore() => Open(won: 3, PBUserAchievementStatus.Stop);

        public static GoStopStagePopup Lost() => Open(won: 0, outcome: GoStopStageState.FAIL);

        /// <summary>
        /// All seven steps are won while the status is still Progress, so the popup's _nextStage
        /// becomes 8 and a click is answered with "alreadyclear", not "finalclear".
        /// </summary>
        public static GoStopStagePopup Top() => Open(won: 7);

        public static GoStopStagePopup TopBefore() => Open(won: 7, PBUserAchievementStatus.AllClear);

        /// <param name="won">The first so many steps.</param>
        public static GoStopStagePopup Open(
            int won, PBUserAchievementStatus status = PBUserAchievementStatus.Progress, GoStopStageState outcome = GoStopStageState.PROGRESS,
            double hours = 62.5)
        {
            SampleGame.Begin();
            var ladder = new PBGostopEventMaster
            {
                EventMaster = new PBEventMaster { EventNo = EventNo, EndDate = Timestamp.FromDateTimeOffset(Host.Current.Clock.UtcNow.AddHours(hours)) },
                GostopReward =
                {
                    new PBEventRewardItem { ItemId = "ruby", ItemCount = 10 },
                    new PBEventRewardItem { ItemId = "item_in_hammer", ItemCount = 2 },
                    new PBEventRewardItem { ItemId = "item_out_mix", ItemCount = 1 },
                },
            };
            foreach (var coins in (int[])[100, 200, 300, 500, 800, 1200, 2000])
            {
                // Counted before the step is added, so places run from 1 to 7 and match the Seq
                // numbers that the won steps get below.
                var place = ladder.GostopEvent.Count + 1;
                ladder.GostopEvent.Add(new PB.Event.PBGostopEvent { Seq = place, Order = place, StageNo = place, ItemId = "coin", ItemCount = coins });
            }
            EventManager.EventInfo = new PBContentResponse { GostopEvent = new PB.Content.PBGostopEvent { Event = { ladder } } };
            GoStopInformation.ClearState[EventNo] = outcome;
            UserAchievement.GoStopEventList.Clear();
            // With nothing won there is no entry at all. The popup then falls back to Progress,
            // and the status passed in has no effect.
            if (won > 0)
                UserAchievement.GoStopEventList.Add(new PBUserAchievementEvent
                {
                    EventNo = EventNo,
                    UserStatus = status,
                    UserAchievement = { Enumerable.Range(1, won).Select(seq => new PBUserAchievement { Seq = seq, Count = 1 }) },
                });
            return SampleGame.Show<GoStopStagePopup>(popup => popup.SetData(ladder));
        }
    }
}
