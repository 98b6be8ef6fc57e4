using PB.Enum;
using PB.Event;

namespace Zorpa.Backend;

/// <summary>From Wednesday to Sunday Gavri bakes for everybody who wins in a row.</summary>
internal static class Oven
{
    private static readonly string[] Bread = ["item_out_minibomb", "item_out_linebomb", "item_out_rainbowbomb"];

    /// <summary>A longer run brings no more than so many wins do.</summary>
    public static int LongestRun => Bread.Length;

    public static Recurring<PBVictoryEventMaster> All { get; } = new EveryFewDays<PBVictoryEventMaster>(8_000_000, every: 7, days: 5, (header, _) => new()
    {
        EventMaster = header.Called("bakery", "event/scene_bakery"),
        HomeIconType = PBHomeIconType.HomeIconNone,
        RewardInfoList =
        {
            Bread.Select((item, place) => new PBVictoryEventReward { SuccessiveWinCount = place + 1, ItemId = item, Count = 1 }),
        },
    }, since: 2);
}
