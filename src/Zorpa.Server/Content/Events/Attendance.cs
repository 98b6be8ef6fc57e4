/*
 * Describes the monthly attendance event, which EachMonth numbers by 9,000,000 plus year * 12 +
 * month - 1: December 2026 is 9,024,323.
 */
using PB.Event;

namespace Zorpa.Backend;

/// <summary>Each month brings seven presents, one for each day on which the player comes.</summary>
internal static class Attendance
{
    /// <summary>
    /// The place in this list is the day, counted from 1, and its length becomes EventDayMax, so
    /// another entry adds a day.
    /// </summary>
    private static readonly (string Item, int Count)[] Presents =
    [
        ("coin", 300), ("item_in_hammer", 1), ("churros", 3), ("ruby", 3), ("item_out_rainbow", 1), ("coin", 900), ("ruby", 10),
    ];

    public static Recurring<PBAttendanceEventMaster> All { get; } = new EachMonth<PBAttendanceEventMaster>(9_000_000, (header, _) => new()
    {
        EventMaster = header.Called("garden", "event/scene_garden"),
        EventDayMax = Presents.Length,
        RewardList =
        {
            Presents.Select((present, place) => new PBAttendanceEventReward { Day = place + 1, ItemId = present.Item, ItemCount = present.Count }),
        },
    });
}
