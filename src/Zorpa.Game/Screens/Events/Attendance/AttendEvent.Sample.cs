/*
 * Opens the attendance board on a made-up event. Begin puts the event and the player's record into
 * EventManager, and has to run before the board is shown, which takes its event from there.
 * Default, Four and Five then go the way of a link, where no mark lands. New goes through the
 * event popups instead, so that OnShowEvent runs and the mark of today lands.
 */
using PB.Content;
using PB.Event;
using PB.UserContent;

namespace Zorpa;

public sealed partial class AttendEvent
{
    public static class Sample
    {
        private static readonly (string Item, int Count)[] Presents =
        [
            ("coin", 300), ("item_in_hammer", 1), ("churros", 2), ("ruby", 3), ("item_out_rainbow", 1), ("coin", 900), ("ruby", 10),
        ];

        public static AttendEvent Default() => Open(day: 3);

        /// <summary>The mark of today lands.</summary>
        public static AttendEvent New()
        {
            Begin(day: 4, Presents.Length);
            // OnShowEvent takes its event from a queue and closes the board when that is empty, so
            // an entry has to be there before ShowEventPopup is called.
            EventManager.InitializeAttendance();
            EventManager.UpdateAttendEventPopup();
            UIManager.ShowEventPopup();
            return UIManager.GetUI<AttendEvent>()!;
        }

        /// <summary>Three days above and two below.</summary>
        public static AttendEvent Five() => Open(day: 0, count: 5);

        /// <summary>
        /// Four presents all fit into the upper row, so ShowRewards hides the lower one.
        /// </summary>
        public static AttendEvent Four() => Open(day: 4, count: 4);

        private static AttendEvent Open(int day, int count = 7)
        {
            Begin(day, count);
            return SampleGame.Show<AttendEvent>(board => board.ShowFromDeepLink());
        }

        /// <summary>
        /// Days count from 1: a count of 5 gives days 1 to 5, and day 0 matches none of them. A
        /// count above 7 still gives seven, as Take stops at the end of Presents.
        /// </summary>
        private static void Begin(int day, int count)
        {
            SampleGame.Begin();
            EventManager.EventInfo = new PBContentResponse
            {
                AttendanceEvent = new()
                {
                    Event =
                    {
                        new PBAttendanceEventMaster
                        {
                            EventMaster = SampleFeats.Header(1, "garden"),
                            RewardList =
                            {
                                Presents.Take(count).Select((present, place) =>
                                    new PBAttendanceEventReward { Day = place + 1, ItemId = present.Item, ItemCount = present.Count }),
                            },
                        },
                    },
                },
            };
            EventManager.UserEventInfo = new PBUserContentResponse
            {
                UserAttendanceEvent = { new PBUserAttendanceEvent { EventNo = 1, UserEventDay = day, RewardChecked = true } },
            };
        }
    }
}
