/*
 * Builds sample events with tasks, and the player's progress in them. Begin starts the sample
 * game, puts Feats, Card and Boxes into EventManager and then stores a progress record for one of
 * them. Record makes that progress from plain numbers, matched to the tasks by position. Header
 * gives the events their names and dates, counted from the current time, and serves SampleOven as
 * well.
 */
using Google.Protobuf.WellKnownTypes;
using PB.Enum;
using PB.Event;
using Kind = PB.Enum.PBAchievementType;

namespace Zorpa;

/// <summary>Events with something to do, for the samples of their screens.</summary>
public static class SampleFeats
{
    /// <summary>
    /// A progress record finds its event by this number, so no two of these may be equal.
    /// </summary>
    private const int Peak = 1, Harbour = 2, Magic = 3;

    /// <summary>
    /// Built anew on each access, like Card and Boxes, so changing the object one call returns
    /// doesn't affect the next.
    /// </summary>
    public static PBAchievementEventMaster Feats => new()
    {
        EventMaster = Header(Peak, "peak"),
        HomeIconType = PBHomeIconType.HomeIconTime,
        AchievementEvent =
        {
            Feat(1, Kind.StageClear, 20, "ruby", 3), Feat(2, Kind.BallCollectCount, 500, "coin", 400, "Gavri"), Feat(3, Kind.BombUseCount, 30, "item_in_hammer", 1),
            Feat(4, Kind.ComboCount, 40, "churros", 2), Feat(5, Kind.ChurrosSendCount, 10, "coin", 600), Feat(6, Kind.ObjectCollectCount, 100, "item_out_rainbow", 1),
        },
    };

    /// <summary>
    /// Stamps 1, 4 and 5 bring no item and get the plain view on the card; 2, 3 and 6 get the one
    /// with a present.
    /// </summary>
    public static PBStampEventMaster Card => new()
    {
        EventMaster = Header(Harbour, "harbour"),
        HomeIconType = PBHomeIconType.HomeIconTime,
        StampReward = { new PBEventRewardItem { ItemId = "ruby", ItemCount = 15 } },
        AchievementEvent =
        {
            Feat(1, Kind.StageClear, 10), Feat(2, Kind.BombUseCount, 30, "coin", 300), Feat(3, Kind.ObjectCollectCount, 50, "churros", 3),
            Feat(4, Kind.BallCollectCount, 500), Feat(5, Kind.ChurrosSendCount, 10), Feat(6, Kind.ComboCount, 40, "ruby", 5),
        },
    };

    public static PBJewelBoxEventMaster Boxes => new()
    {
        EventMaster = Header(Magic, "magic"),
        HomeIconType = PBHomeIconType.HomeIconTime,
        JewelBoxEvent =
        {
            new PBJewelBoxEvent { Seq = 1, AchievementType = Kind.BallCollectCount, Goal = 300, ItemId = "coin", ItemCount = 200 },
            new PBJewelBoxEvent { Seq = 2, AchievementType = Kind.StageClear, Goal = 3, ItemId = "item_out_rainbow", ItemCount = 1 },
        },
    };

    /// <summary>All of them run, and the player has done so much in one of them. Below zero: and has taken what there was for it.</summary>
    public static void Begin(IHomeEvent running, params int[] counts)
    {
        // Comes before the events and the progress are set, so that both are put into a game that
        // has already begun.
        SampleGame.Begin();
        EventManager.EventInfo = new PB.Content.PBContentResponse
        {
            AchievementEvent = new() { Event = { Feats } },
            StampEvent = new() { Event = { Card } },
            JewelBoxEvent = new() { Event = { Boxes } },
        };
        // Only the number of the event passed in is used, so it may be another copy than the one
        // in EventManager; the other events get no record. Counts 10, -30 become task 1 with 10
        // done and task 2 with 30 done and its reward taken. Tasks beyond the last count get no
        // entry, and a zero can't be marked as taken.
        UserAchievement.SetUserAchievementData([Record(running, counts)]);
    }

    /// <inheritdoc cref="Begin"/>
    public static PBUserAchievementEvent Record(IHomeEvent running, params int[] counts) => new()
    {
        EventNo = running.EventMaster!.EventNo,
        UserAchievement =
        {
            counts.Select((count, place) => new PBUserAchievement { Seq = place + 1, Count = Math.Abs(count), Rewarded = count < 0 }),
        },
    };

    /// <summary>Two weeks, of which the last days have come.</summary>
    public static PBEventMaster Header(int eventNo, string name)
    {
        // The end lies 2 days, 14 hours and 30 minutes ahead and the start 14 days before it, so
        // the event has been running for a little over 11 days whenever the sample is opened.
        var end = TimeManager.Now + new TimeSpan(2, 14, 30, 0);
        return new PBEventMaster
        {
            EventNo = eventNo,
            Title = $"#event_{name}_title",
            Desc = $"#event_{name}_desc",
            HomeIconName = $"event_{name}",
            StartDate = Timestamp.FromDateTimeOffset(end.AddDays(-14)),
            EndDate = Timestamp.FromDateTimeOffset(end),
        };
    }

    /// <summary>
    /// Tasks without an item of their own leave the last three out. Their defaults are empty
    /// strings because the setters of generated protobuf messages throw on null.
    /// </summary>
    private static PBAchievementEvent Feat(int seq, Kind type, int goal, string item = "", int count = 0, string kind = "") =>
        new() { Seq = seq, AchievementType = type, SubType = kind, Goal = goal, ItemId = item, ItemCount = count };
}
