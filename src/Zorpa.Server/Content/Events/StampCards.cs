/*
 * Describes the stamp card, which runs for the first seven of each 14 days. Its tasks are built by
 * Feat from Achievements; those without an item bring nothing themselves and only count towards
 * the card. The grand prize follows from the turn.
 */
using PB.Enum;
using PB.Event;
using static PB.Enum.PBAchievementType;
using static Zorpa.Backend.Achievements;

namespace Zorpa.Backend;

/// <summary>Every other week there is a card to fill with stamps.</summary>
internal static class StampCards
{
    /// <summary>
    /// Turn 52786 leaves 1, the big hammers; after three turns, or six weeks, the prizes start
    /// over. Events share these objects, so they must not be changed.
    /// </summary>
    private static readonly PBEventRewardItem[] GrandPrizes =
    [
        new() { ItemId = "ruby", ItemCount = 15 },
        new() { ItemId = "item_in_hammer_big", ItemCount = 3 },
        new() { ItemId = "churros_time", ItemCount = 60 },
    ];

    public static Recurring<PBStampEventMaster> All { get; } = new EveryFewDays<PBStampEventMaster>(3_000_000, every: 14, days: 7, (header, turn) => new()
    {
        EventMaster = header.Called("harbour", "event/scene_harbour"),
        HomeIcon = true,
        HomeIconType = PBHomeIconType.HomeIconTime,
        StampReward = { GrandPrizes[turn % GrandPrizes.Length] },
        AchievementEvent =
        {
            Feat(1, StageClear, 5),
            Feat(2, BombUseCount, 15),
            Feat(3, BallCollectCount, 800, "churros", 3),
            Feat(4, ObjectCollectCount, 40),
            Feat(5, StageClear, 12, "coin", 600),
            Feat(6, BombUseCount, 40, "ruby", 5),
        },
    });
}
