using PB.Enum;
using PB.Event;

namespace Zorpa.Backend;

/// <summary>
/// From Friday to Sunday there is a ladder to climb: seven stages, and with each there is more to win and to lose.
/// Its boards are for players who have met ice, chains and milk.
/// </summary>
internal static class OldOak
{
    private static readonly int[] Coins = [100, 200, 300, 500, 800, 1200, 2000];

    public static Recurring<PBGostopEventMaster> All { get; } = new EveryFewDays<PBGostopEventMaster>(7_000_000, every: 7, days: 3, (header, _) => new()
    {
        EventMaster = header.Called("oak", "event/scene_oak"),
        HomeIcon = true,
        HomeIconType = PBHomeIconType.HomeIconTime,
        GostopEvent =
        {
            Coins.Select((coins, place) => new PBGostopEvent
            {
                Seq = place + 1, Order = place + 1, StageNo = place + 1, ItemId = "coin", ItemCount = coins,
            }),
        },
        GostopReward =
        {
            new PBEventRewardItem { ItemId = "ruby", ItemCount = 10 },
            new PBEventRewardItem { ItemId = "item_in_hammer", ItemCount = 2 },
            new PBEventRewardItem { ItemId = "item_out_mix", ItemCount = 1 },
        },
        HelpTitle = "#event_oak_help_title",
        HelpRuleImg = "eventpicture/howto_oak",
        HelpRuleTitle = "#event_oak_desc",
        HelpRuleDesc = "#event_oak_help_desc",
        HelpBubbleTitle = "#event_help_bubbles",
        HelpBubble = { "Ice", "Box", "Chain" },
    }, since: 4)
    {
        FirstStage = 12,
    };
}
