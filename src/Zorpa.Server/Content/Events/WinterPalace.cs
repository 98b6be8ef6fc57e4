using PB.Enum;
using PB.Event;

namespace Zorpa.Backend;

/// <summary>
/// Every other week a present lies in the ice of each of twelve stages. Whoever gets them all first gets the grand prize, too:
/// of that there are only so many for everybody. Its boards are as hard as those of the ladder.
/// </summary>
internal static class WinterPalace
{
    private const int Prizes = 300;

    /// <summary>So much of its time the event has left when others have taken the last one.</summary>
    private const double LateShare = 0.1;

    private static readonly (string Item, int Count)[] Presents =
    [
        ("coin", 200), ("item_out_5bomb", 1), ("churros", 1), ("item_in_hammer", 1),
        ("coin", 400), ("item_out_rainbow", 1), ("churros", 2), ("ruby", 3),
        ("coin", 800), ("item_in_change", 2), ("item_out_mix", 1), ("ruby", 5),
    ];

    public static Recurring<PBLimitRewardEventMaster> All { get; } = new EveryFewDays<PBLimitRewardEventMaster>(6_000_000, every: 14, days: 7, (header, _) => new()
    {
        EventMaster = header.Called("ice", "eventpicture/ice_background"),
        HomeIcon = true,
        HomeIconType = PBHomeIconType.HomeIconTime,
        LimitCount = Prizes,
        HurryUp = Prizes / 4,
        EventRewardItem = { new PBEventRewardItem { ItemId = "ruby", ItemCount = 50 } },
        StageNo = { Enumerable.Range(1, Presents.Length) },
        EventStageInfo =
        {
            Presents.Select((present, place) => new PBEventStageInfo { StageNo = place + 1, ItemId = present.Item, ItemCount = present.Count }),
        },
        HelpTitle = "#event_ice_help_title",
        HelpRuleImg = "eventpicture/howto_ice",
        HelpRuleTitle = "#event_ice_help_rule",
        HelpRuleDesc = "#event_ice_help_desc",
        HelpBubbleTitle = "#event_help_bubbles",
        HelpBubble = { "Ice", "Box", "Milk" },
    }, since: 7)
    {
        FirstStage = 12,
    };

    /// <summary>How many are left for everybody. They go fast at first, and slower the fewer there are.</summary>
    public static int PrizesLeft(PBEventMaster header, DateTimeOffset now)
    {
        var (start, end) = (header.StartDate.ToDateTimeOffset(), header.EndDate.ToDateTimeOffset());
        var passed = Math.Clamp((now - start) / (end - start) / (1 - LateShare), 0, 1);
        return (int)(Prizes * Math.Pow(1 - passed, 1.5));
    }
}
