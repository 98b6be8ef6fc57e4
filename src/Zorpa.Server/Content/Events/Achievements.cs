using PB.Enum;
using PB.Event;
using static PB.Enum.PBAchievementType;

namespace Zorpa.Backend;

/// <summary>A prize for each feat. When two weeks are over, all begins anew.</summary>
internal static class Achievements
{
    public static Recurring<PBAchievementEventMaster> All { get; } = new EveryFewDays<PBAchievementEventMaster>(4_000_000, every: 14, days: 14, (header, _) => new()
    {
        EventMaster = header.Called("peak", "event/scene_peak"),
        HomeIcon = true,
        HomeIconType = PBHomeIconType.HomeIconTime,
        AchievementEvent =
        {
            Feat(1, StageClear, 20, "ruby", 5),
            Feat(2, BallCollectCount, 3000, "coin", 800),
            Feat(8, BallCollectCount, 400, "item_out_rainbow", 1, kind: "Durva"),
            Feat(3, BombUseCount, 60, "item_in_hammer", 1),
            Feat(4, ObjectCollectCount, 150, "item_in_change", 2),
            Feat(5, CharacterBuyCount, 3, "coin", 1000),
            Feat(6, GostopPlay, 2, "churros", 3),
            Feat(7, StageClear, 40, "ruby", 20),
        },
    });

    /// <param name="item">Without one it only counts for the whole.</param>
    /// <param name="kind">
    /// Only these count; empty for all. What is neither a friend nor a bomb needs a name for players: "#ui_ingame_bubble_leaf".
    /// </param>
    public static PBAchievementEvent Feat(int seq, PBAchievementType type, int goal, string item = "", int count = 0, string kind = "") =>
        new() { Seq = seq, Order = seq, AchievementType = type, SubType = kind, Goal = goal, ItemId = item, ItemCount = count };
}
