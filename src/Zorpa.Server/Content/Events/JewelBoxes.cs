/*
 * Describes the weekly event of the boxes, which Recurring dates and numbers from 5,000,000 on.
 * Announcements adds a present to its announcement and finds it again by this number.
 */
using PB.Enum;
using PB.Event;
using static PB.Enum.PBAchievementType;

namespace Zorpa.Backend;

/// <summary>From Monday to Thursday there are boxes to open, one after the other. Each wants more than the one before.</summary>
internal static class JewelBoxes
{
    /// <summary>
    /// Day number 739000 is turn 105571 with 3 days passed, a Thursday, so event 5,105,571 still
    /// runs; a day later 4 have passed and there is none.
    /// </summary>
    public static Recurring<PBJewelBoxEventMaster> All { get; } = new EveryFewDays<PBJewelBoxEventMaster>(5_000_000, every: 7, days: 4, (header, _) => new()
    {
        EventMaster = header.Called("magic", "event/scene_magic"),
        HomeIcon = true,
        HomeIconType = PBHomeIconType.HomeIconTime,
        JewelBoxEvent =
        {
            Box(1, BallCollectCount, 150, "coin", 200),
            Box(2, StageClear, 3, "item_out_rainbow", 1),
            Box(3, BombUseCount, 12, "coin", 500),
            Box(4, ObjectCollectCount, 40, "item_in_hammer", 1),
            Box(5, BallCollectCount, 900, "ruby", 8),
        },
    });

    private static PBJewelBoxEvent Box(int seq, PBAchievementType type, int goal, string item, int count) =>
        new() { Seq = seq, AchievementType = type, Goal = goal, ItemId = item, ItemCount = count };
}
